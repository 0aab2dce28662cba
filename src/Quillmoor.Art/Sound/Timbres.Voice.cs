/*
 * Makes a voice the way a throat does: a buzzing cord with some breath goes through three filters,
 * tuned to the tones of the mouth, which glide from one vowel to the other.
 */
using System.Runtime.CompilerServices;
using static Quillmoor.Art.Curves;

namespace Quillmoor.Art.Sound;

/// <summary>
/// The order counts: each value is the index of its row in Mouths.
/// </summary>
internal enum Vowel { A, E, I, O, U, M }

internal static partial class Timbres
{
    // The three tones at which a mouth resounds for each vowel, and how loud it is.
    private static readonly (float One, float Two, float Three, float Loud)[] Mouths =
        [(760, 1220, 2550, 1), (500, 1820, 2500, .95f), (310, 2200, 2950, .9f), (480, 860, 2450, 1), (330, 760, 2300, .9f), (250, 900, 2100, .5f)];

    /// <param name="size">Of the speaker: below 1 for someone small.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float[] Voice(int rate, float seconds, float from, float to, Vowel first, Vowel then, float size)
    {
        float[] made = new float[(int)(seconds * rate)];
        // The same pitches give the same breath.
        Dice dice = new((uint)(from * 10 + to));
        Filter one = default, two = default, three = default, throat = new(rate, 1500, .6f);
        double phase = 0;
        for (int i = 0; i < made.Length; i++)
        {
            // The mouth rests on the first vowel until 3/16 of the time and reaches the second at
            // 13/16.
            float part = (float)i / made.Length, time = (float)i / rate, move = Smooth(Math.Clamp(part * 1.6f - .3f, 0, 1));
            // Tuning every 32nd sample is enough for a slow glide. Sample 0 must be among them, as
            // the filters start out empty.
            if ((i & 31) == 0)
            {
                (float One, float Two, float Three, float Loud) a = Mouths[(int)first], b = Mouths[(int)then];
                one.Tune(rate, (a.One + (b.One - a.One) * move) / size, 6);
                two.Tune(rate, (a.Two + (b.Two - a.Two) * move) / size, 8);
                three.Tune(rate, (a.Three + (b.Three - a.Three) * move) / size, 9);
            }

            // Adding up steps keeps the wave whole while the pitch glides by ratio; both pitches
            // must be above 0.
            phase += from * MathF.Pow(to / from, Smooth(part)) * (1 + .012f * MathF.Sin(time * 34)) / rate;
            float turn = (float)(phase % 1), cord = turn < .6f ? MathF.Sin(turn / .6f * MathF.PI) - .55f : -.55f - (turn - .6f) * .3f;
            float breath = throat.Low(dice.Roll(-1, 1)) * .12f, air = cord + breath;
            float loud = Mouths[(int)first].Loud + (Mouths[(int)then].Loud - Mouths[(int)first].Loud) * move;
            float mouth = one.Band(air) + two.Band(air) * .55f + three.Band(air) * .25f + cord * .06f;
            // The root puts the loudest moment at a quarter of the time.
            made[i] = mouth * loud * MathF.Pow(MathF.Sin(MathF.Sqrt(part) * MathF.PI), .6f);
        }

        return Ends(made, rate, .015f, .04f);
    }
}
