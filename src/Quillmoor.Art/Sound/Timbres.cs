using System.Runtime.CompilerServices;
using static Quillmoor.Art.Curves;

namespace Quillmoor.Art.Sound;

/// <summary>What one note sounds like on each instrument. Samples lie between -1 and 1.</summary>
internal static partial class Timbres
{
    /// <summary>After so long a held note has lost most of its bite.</summary>
    private const float BiteSeconds = .14f;

    private static readonly Overtones FluteTones = new(2.5f, .5f, 1, .30f, .13f, .05f, .02f);
    private static readonly Overtones FiddleTones = new(1.4f, .35f, 1, .62f, .42f, .30f, .16f, .13f, .09f, .07f, .06f);
    private static readonly Overtones HornTones = new(1.5f, .8f, 1, .55f, .30f, .14f, .06f, .03f);
    private static readonly Overtones ReedTones = new(1.6f, .6f, 1, .1f, .3f, .05f, .09f, .03f, .05f, .02f, .03f);
    private static readonly Overtones BellowsTones = new(1.4f, .3f, 1, .45f, .36f, .17f, .11f, .08f, .07f, .05f);

    /// <summary>A string pulled with the finger: a wave that runs to and fro and loses its edges.</summary>
    /// <param name="ring">Seconds until it can't be heard any more.</param>
    /// <param name="softness">0 for a nail, 1 for the flat of a thumb.</param>
    public static float[] Pluck(int rate, float pitch, float seconds, float ring = 4, float softness = .6f)
    {
        float[] made = new float[(int)(seconds * rate)];
        float edge = .5f / (pitch * MathF.Pow(MathF.Tau * pitch / rate, 2));
        float dark = (2 * edge + 1 - MathF.Sqrt(4 * edge + 1)) / (2 * edge), length = rate / pitch - dark / (1 - dark);
        int line = Math.Max(2, (int)(length - .3f));
        float rest = length - line, tune = (1 - rest) / (1 + rest), hold = MathF.Exp(-6.9f / (ring * pitch));
        float[] way = Pulled(line, softness);
        float low = 0, before = 0, after = 0;
        for (int i = 0, at = 0; i < made.Length; i++, at = at + 1 == line ? 0 : at + 1)
        {
            float here = way[at];
            made[i] = here;
            low = here * (1 - dark) + low * dark;
            after = tune * (low - after) + before;
            before = low;
            way[at] = after * hold;
        }

        return Ends(made, rate, .0015f, .03f);
    }

    /// <summary>Wood with a warm breath in it.</summary>
    public static float[] Flute(int rate, float pitch, float seconds)
    {
        float[] made = Sing(rate, pitch, seconds + .07f, FluteTones, wobble: .005f);
        Dice dice = new((uint)pitch);
        Filter breath = new(rate, MathF.Min(pitch * 2, rate * .2f), 2), lips = new(rate, 4600, .8f);
        float chiff = .42f, shrink = MathF.Exp(-1 / (.035f * rate));
        for (int i = 0; i < made.Length; i++, chiff *= shrink)
        {
            float air = dice.Roll(-1, 1);
            made[i] = made[i] * .8f + breath.Band(air) * .05f + lips.Band(air) * (.055f + chiff);
        }

        return Ends(made, rate, .05f, .09f);
    }

    /// <summary>Two bowed strings, not quite in tune with each other.</summary>
    public static float[] Fiddle(int rate, float pitch, float seconds)
    {
        float[] made = Sing(rate, pitch * .9985f, seconds + .2f, FiddleTones, wobble: .004f);
        float[] other = Sing(rate, pitch * 1.0015f, seconds + .2f, FiddleTones, wobble: .003f);
        for (int i = 0; i < made.Length; i++) made[i] = (made[i] + other[i]) * .42f;
        return Ends(made, rate, .13f, .25f);
    }

    public static float[] Horn(int rate, float pitch, float seconds) =>
        Ends(Sing(rate, pitch, seconds + .12f, HornTones, wobble: .003f), rate, .07f, .16f);

    /// <summary>A pipe with a reed: hollow, because every second overtone is missing.</summary>
    public static float[] Reed(int rate, float pitch, float seconds) =>
        Ends(Ebb(Sing(rate, pitch, seconds * .92f + .04f, ReedTones, wobble: .003f), rate), rate, .03f, .08f);

    /// <summary>Two tongues that beat against each other.</summary>
    public static float[] Squeezebox(int rate, float pitch, float seconds)
    {
        float length = seconds * .92f + .04f;
        float[] made = Sing(rate, pitch, length, BellowsTones, wobble: 0), other = Sing(rate, pitch + 3.2f, length, BellowsTones, wobble: 0);
        for (int i = 0; i < made.Length; i++) made[i] = made[i] * .72f + other[i] * .28f;
        return Ends(Ebb(made, rate), rate, .035f, .07f);
    }

    /// <summary>Anything that is hit and left to ring: tones at ratios of the pitch, each with its strength and its seconds.</summary>
    /// <param name="touch">How much is heard of what hits it.</param>
    public static float[] Struck(
        int rate, float pitch, float seconds, float attack, ReadOnlySpan<(float Ratio, float Loud, float Ring)> tones, float touch = 0)
    {
        float[] made = new float[(int)(seconds * rate)];
        foreach ((float ratio, float loud, float ring) in tones)
            if (pitch * ratio < rate * .42f) Add(made, rate, pitch * ratio, loud * .6f, 6 / ring);
        if (touch > 0) Touch(made, rate, touch);
        return Ends(made, rate, attack, .02f);
    }

    /// <summary>The short noise of a finger, a quill or a mallet, by which an ear knows when a note begins.</summary>
    public static float[] Touch(float[] made, int rate, float gain)
    {
        Dice dice = new(11);
        Filter tip = new(rate, 4800, .8f);
        float shrink = MathF.Exp(-1 / (.012f * rate));
        for (int i = 0, end = Math.Min(made.Length, rate / 10); i < end; i++, gain *= shrink) made[i] += tip.Band(dice.Roll(-1, 1)) * gain;
        return made;
    }

    /// <summary>Struck metal or glass: a few tones that don't quite fit.</summary>
    public static float[] Bell(int rate, float pitch, float ring, float glass = .4f) => Struck(rate, pitch, ring, .001f,
        [(1, 1, ring), (2.005f, .35f, ring * .7f), (2.76f, glass * .6f, ring * .4f), (5.4f, glass * .35f, ring * .18f)]);

    /// <summary>The middle of a hand drum: a skin that sinks in tone, and a knock for speakers that are too small for it.</summary>
    public static float[] Drum(int rate, float pitch, float ring)
    {
        float[] made = new float[(int)(ring * rate)];
        Dice dice = new(7);
        Filter hand = new(rate, 900, .7f), fingers = new(rate, 2600, .6f);
        float knock = Math.Clamp(pitch * 4.6f, 320, 620);
        for (double i = 0, phase = 0; i < made.Length; i++)
        {
            float time = (float)i / rate;
            phase += pitch * (1 + .7f * MathF.Exp(-time * 28)) / rate;
            made[(int)i] = MathF.Sin((float)(phase % 1) * MathF.Tau) * MathF.Exp(-time * 5.5f / ring) * .9f
                + hand.Low(dice.Roll(-1, 1)) * MathF.Exp(-time * 130) * .5f
                + MathF.Sin(knock * (1 - time) * time * MathF.Tau) * MathF.Exp(-time * 38) * .45f
                + fingers.Band(dice.Roll(-1, 1)) * MathF.Exp(-time * 190) * .22f;
        }

        return Ends(made, rate, .001f, .02f);
    }

    /// <summary>Air, water, fire, cloth: noise around a tone that may wander.</summary>
    /// <param name="fall">How fast it fades; 0 for a swell that comes and goes.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float[] Noise(int rate, float seconds, float from, float to, float narrow, float attack, float fall, uint seed)
    {
        float[] made = new float[(int)(seconds * rate)];
        Dice dice = new(seed);
        Filter filter = new(rate, from, narrow), second = filter;
        float gain = MathF.Sqrt(rate / 44100f) * 2.6f * MathF.Sqrt(MathF.Max(1, narrow)) * MathF.Sqrt(3000 / MathF.Max(from, 300));
        for (int i = 0; i < made.Length; i++)
        {
            float part = (float)i / made.Length;
            if ((i & 15) == 0 && from != to)
            {
                float pitch = from * MathF.Pow(to / from, part);
                filter.Tune(rate, pitch, narrow);
                second.Tune(rate, pitch, narrow);
            }

            float loud = fall > 0 ? MathF.Exp(-fall * part) : MathF.Sin(part * MathF.PI);
            made[i] = second.Band(filter.Band(dice.Roll(-1, 1))) * loud * gain;
        }

        return Ends(made, rate, attack, .01f);
    }

    /// <summary>Rounds off both ends, because a jump is heard as a click.</summary>
    public static float[] Ends(float[] made, int rate, float attack, float release)
    {
        int first = Math.Clamp((int)(attack * rate), 1, made.Length), last = Math.Clamp((int)(release * rate), 1, made.Length);
        for (int i = 0; i < first; i++) made[i] *= Smooth((float)i / first);
        for (int i = 0; i < last; i++) made[made.Length - 1 - i] *= Smooth((float)i / last);
        return made;
    }

    /// <summary>A breath that is held grows weaker; one that doesn't sounds like a machine.</summary>
    public static float[] Ebb(float[] made, int rate)
    {
        float fresh = .45f, shrink = MathF.Exp(-1.6f / rate);
        for (int i = 0; i < made.Length; i++) made[i] *= .55f + (fresh *= shrink);
        return made;
    }

    // The string stands in a corner where the finger was; softer fingers leave a rounder one.
    private static float[] Pulled(int line, float softness)
    {
        float[] way = new float[line];
        int corner = Math.Max(1, (int)(line * .22f));
        for (int i = 0; i < line; i++) way[i] = i < corner ? .78f : -.22f;
        float keep = MathF.Min(.97f, softness * .9f * MathF.Min(1, line / 60f + .35f)), last = 0, peak = 0;
        for (int turn = 0; turn < 3; turn++)
            for (int i = 0; i < line; i++) way[i] = last = way[i] * (1 - keep) + last * keep;
        float middle = way.Average();
        for (int i = 0; i < line; i++)
        {
            way[i] -= middle;
            peak = MathF.Max(peak, MathF.Abs(way[i]));
        }

        for (int i = 0; i < line; i++) way[i] *= .8f / peak;
        return way;
    }

    /// <summary>A held note: bright at first, then mellow.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] Sing(int rate, float pitch, float seconds, Overtones tones, float wobble)
    {
        float[] made = new float[(int)(seconds * rate)];
        (float[] first, float[] then) = tones.For(pitch);
        float fresh = 1, shrink = MathF.Exp(-1 / (BiteSeconds * rate));
        double phase = 0;
        for (int i = 0; i < made.Length; i++, fresh *= shrink)
        {
            float time = (float)i / rate, sway = MathF.Sin(time * 5.1f * MathF.Tau) * wobble * Math.Clamp(time * 3 - .6f, 0, 1);
            phase += pitch * (1 + sway) * Overtones.Size / rate;
            if (phase >= Overtones.Size) phase -= Overtones.Size;
            int at = (int)phase;
            float part = (float)(phase - at), mellow = then[at] + (then[at + 1] - then[at]) * part;
            made[i] = mellow + (first[at] + (first[at + 1] - first[at]) * part - mellow) * fresh;
        }

        return made;
    }

    private static void Add(float[] to, int rate, float pitch, float loud, float fall)
    {
        // A turning pointer is far cheaper than a sine for each sample.
        (float sin, float cos) = MathF.SinCos(pitch * MathF.Tau / rate);
        float x = loud, y = 0, shrink = MathF.Exp(-fall / rate);

        // It stops where it can't be heard any more: the tiniest numbers are very slow to count with.
        for (int i = 0, end = (int)MathF.Min(to.Length, 12 / fall * rate); i < end; i++)
        {
            to[i] += y;
            (x, y) = ((x * cos - y * sin) * shrink, (x * sin + y * cos) * shrink);
        }
    }
}
