using Lantern;

namespace Tolvane;

public static class RandomUtil
{
    /// <summary>
    /// A random number generator with its own state, which can be saved. Using other generators doesn't change its sequence.
    /// </summary>
    public class Generator
    {
        public RandomState state;
        public int numRolls;

        public Generator() : this(GlobalRandom.Range(int.MinValue, int.MaxValue)) { }

        public Generator(int seed) => state = RandomState.FromSeed(seed);

        public Generator(RandomState state) => this.state = state;

        public int Range(int min, int max)
        {
            numRolls++;
            return state.Range(min, max);
        }

        public float Range(float min, float max)
        {
            numRolls++;
            return state.Range(min, max);
        }

        public TolNum Range(TolNum min, TolNum max)
        {
            numRolls++;
            return min + (max - min) * new TolNum(state.Value());
        }
    }
}
