/*
 * Checks how TimeUtil reads and writes times, counts weeks and formats durations. The constructor
 * imports the unit letters and the patterns for one to three units, because the texts are built
 * from these terms. Many durations lie right at a limit, such as 7200 and 7201 seconds.
 */
using Tolvane;
using static Tolvane.TimeUtil.TimeSpanFormat;

namespace Merrowdale.Tests.Kernel;

public class TimeUtilTests
{
    public TimeUtilTests() => TermTable.Import("""
        Key,Type,Desc,English
        Time/TimeSpan1,Text,,{0}{1}
        Time/TimeSpan2,Text,,{0}{1} {2}{3}
        Time/TimeSpan3,Text,,{0}{1} {2}{3} {4}{5}
        Time/TimeSpanDays,Text,,d
        Time/TimeSpanHours,Text,,h
        Time/TimeSpanMinutes,Text,,m
        Time/TimeSpanSeconds,Text,,s
        """);

    /// <summary>
    /// The output is in UTC with three decimals, so 07:00 at -01:30 becomes 08:30. Text without
    /// seconds, other text and null give null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("2024-05-01T07:00:00Z", "2024-05-01T07:00:00.000+00:00")]
    [InlineData("2024-05-01T07:00:00.123456+02:00", "2024-05-01T05:00:00.123+00:00")]
    [InlineData("2024-05-01T07:00:00.1+00:00", "2024-05-01T07:00:00.100+00:00")]
    [InlineData("2024-05-01T07:00:00.1234567-01:30", "2024-05-01T08:30:00.123+00:00")]
    [InlineData("2024-05-01T07:00", null)]
    [InlineData("soon", null)]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void Backend_times_are_read_in_any_offset_and_written_in_one_form(string? text, string? written) =>
        Assert.Equal(written, TimeUtil.ParseTime(text) is { } time ? TimeUtil.DateTimeToString(time) : null);

    [Fact]
    public void Unix_seconds_and_dates_undo_each_other()
    {
        Assert.Equal(1714546800, TimeUtil.TotalSeconds(TimeUtil.UnixTimeStampToDateTime(1714546800).ToUniversalTime()));
        // Days count from 0 and weeks from 1, so day 6 still belongs to week 1.
        Assert.Equal((1, 1, 2), (TimeUtil.GetWeek(0), TimeUtil.GetWeek(6), TimeUtil.GetWeek(7)));
        // 90061 seconds are 25 hours, 1 minute and 1 second; the hours run on past 24.
        Assert.Equal("25:01:01", TimeUtil.SecTo24HrFormat(90061));
    }

    /// <summary>
    /// The "Closest" formats round up to one unit, so 61 seconds give 2m. LettersFull starts at the
    /// largest unit that isn't zero and shows up to three. Mixed depends on the length: a clock for
    /// 599 seconds, rounded hours for 7201, and days with a clock for 87000.
    /// </summary>
    [Theory]
    [InlineData(LettersClosest, 59, "< 1m")]
    [InlineData(LettersClosest, 61, "2m")]
    [InlineData(LettersClosest, 7200, "2h")]
    [InlineData(LettersClosest, 7201, "3h")]
    [InlineData(LettersClosest, 86400, "1d")]
    [InlineData(SingleLetterClosest, 86401, "2d")]
    [InlineData(LettersFull, 3605, "1h 0m 5s")]
    [InlineData(LettersFull, 90000, "1d 1h 0m")]
    [InlineData(LettersFull, 65, "1m 5s")]
    [InlineData(SingleLetter, 300, "5m")]
    [InlineData(SingleLetter, 90000, "1d 1h")]
    [InlineData(NumericMinute, 3599, "59:59")]
    [InlineData(NumericMinute, 3600, "01:00:00")]
    [InlineData(NumericHour, 59, "00:00:59")]
    [InlineData(NumericDay, 90061, "1d 01:01:01")]
    [InlineData(Mixed, 7201, "3h")]
    [InlineData(Mixed, 599, "09:59")]
    [InlineData(Mixed, 87000, "1d 00:10:00")]
    public void Durations_are_formatted_as_text_in_every_time_format(TimeUtil.TimeSpanFormat format, int seconds, string text) =>
        Assert.Equal(text, TimeUtil.GetTimeSpanString(TimeSpan.FromSeconds(seconds), format));
}
