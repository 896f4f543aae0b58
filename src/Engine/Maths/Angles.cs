using System.Numerics;

namespace Lantern;

/// <summary>Converts between quaternions and Euler angles in degrees.</summary>
public static class Angles
{
    private const float ToRadians = MathF.PI / 180f;

    public static Quaternion ToQuaternion(Vector3 degrees)
    {
        if (degrees.X == 0 && degrees.Y == 0)
        {
            (float sin, float cos) = MathF.SinCos(degrees.Z * ToRadians / 2);
            return new Quaternion(0, 0, sin, cos);
        }
        return Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);
    }

    public static Vector3 FromQuaternion(Quaternion q)
    {
        float sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1f, 1f);
        float x, y, z;
        if (MathF.Abs(sinPitch) > 0.99999f)
        {
            // Gimbal lock: straight up or down, yaw and roll are the same rotation, so all of it counts as yaw.
            x = MathF.CopySign(MathF.PI / 2, sinPitch);
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinPitch);
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(Wrap(x / ToRadians), Wrap(y / ToRadians), Wrap(z / ToRadians));
    }

    /// <summary>Brings an angle into the range from 0 to 360 degrees.</summary>
    public static float Wrap(float degrees)
    {
        degrees %= 360f;
        return degrees < 0 ? degrees + 360f : degrees;
    }
}
