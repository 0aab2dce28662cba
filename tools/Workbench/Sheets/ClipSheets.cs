/*
 * Paints animation clips as rows of still frames on one page. All, Blows and Beasts only choose
 * pairs of figure and clip and leave the painting to Strips, which spreads eight frames over each
 * clip and labels events. Strides has a layout of its own, with several clips of one hero in a
 * row. Both painters take the photos of a row in parallel and then draw them one after the other.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Clips as film strips. A frame in which an event fires carries its name.</summary>
public static class ClipSheets
{
    private const int Frames = 8, Wide = 120, High = 150, StripWidth = Frames * Wide;
    private static readonly string[] BeastClips = ["Walk_02", "Attack_01", "SkillEnd_01", "Skill_03", "Stun_01", "DownStart_01"];

    /// <summary>Every clip, played by one hero.</summary>
    public static Picture All() =>
        Strips([.. FigureArt.Clips("Dunstan_01").Keys.Where(clip => !clip.EndsWith("_event")).Select(clip => ("Dunstan_01", clip))]);

    /// <summary>Each weapon and each trade at work.</summary>
    public static Picture Blows() => Strips(
    [
        .. ((string[])["Brann_01", "Fenn_01", "Korva_01", "Dunstan_01", "Sorrel_01", "Corvin_01", "Mirabel_01", "Seraphine_01"])
            .SelectMany(name => new[] { (name, "Attack_01"), (name, "Attack_02") }),
        ("Dunstan_01", "Skill_01"), ("Sorrel_01", "Skill_01"), ("Clang_01", "SkillLoop_01"), ("ChefDumpling_01", "Idle_01"),
    ]);

    /// <summary>How each kind of monster gets about, attacks and falls.</summary>
    public static Picture Beasts() => Strips(
    [
        .. FigureArt.MonsterKinds.SelectMany(_ => BeastClips, (name, clip) => (name, clip)),
    ]);

    /// <summary>How heroes in full dress walk, run and strike, as fights show them: from behind and above.</summary>
    public static Picture Strides()
    {
        // Each move gets four shots, a quarter of the clip apart. The attack starts at .1, so its
        // shots lie at .1, .35, .6 and .85.
        const int Shots = 4, Side = 96, Tall = 140;
        (string Clip, float From)[] moves = [("Walk_01", 0), ("Run_01", 0), ("Attack_01", .1f)];
        // Swaps the last character of the name for a 3: "Pip_01" becomes "Pip_03".
        string[] heroes = [.. FigureArt.Heroes.Select(name => name[..^1] + "3")];
        int wide = moves.Length * Shots * Side;
        // Two heroes stand side by side, and the added 1 rounds the rows up: 7 heroes need 4 rows.
        return SheetPage.Paint(2 * (wide + 14) + 14, (heroes.Length + 1) / 2 * (Tall + 32) + 14, FigureSheets.Floor, page =>
        {
            foreach (string hero in heroes)
            {
                SkiaSharp.SKRect place = page.Next(wide, Tall, hero);
                Picture[] frames = new Picture[moves.Length * Shots];
                // Each task writes only its own slot of frames, so no lock is needed. The index
                // holds move and shot: 9 is shot 1 of move 2.
                Parallel.For(0, frames.Length, i => frames[i] = FigureArt.Photo(hero, moves[i / Shots].Clip,
                    moves[i / Shots].From + (float)(i % Shots) / Shots, Side, Tall, 42, MathF.PI - .3f, isFar: true, fromAbove: .6f));
                for (int i = 0; i < frames.Length; i++) FigureSheets.Draw(page, frames[i], place.Left + i * Side, place.Top);
            }
        });
    }

    private static Picture Strips((string Figure, string Clip)[] strips) =>
        SheetPage.Paint(2 * (StripWidth + 14) + 14, (strips.Length + 1) / 2 * (High + 32) + 14, FigureSheets.Ground, page =>
        {
            foreach ((string figure, string name) in strips)
            {
                Clip clip = FigureArt.Clips(figure)[name];
                SkiaSharp.SKRect place = page.Next(StripWidth, High, $"{figure}   {name}   {clip.Length:0.00} s");
                // A looping clip is divided by 8, since its end looks like its start and would
                // show twice; others are divided by 7, so that the last frame is the very end. A
                // clip of 1.4 seconds that doesn't loop gives steps of .2.
                float[] times = [.. Enumerable.Range(0, Frames).Select(i => clip.Length * i / (clip.Loops ? Frames : Frames - 1))];
                ClipEvent[] marks = [.. clip.Events.Where(one => !one.Name.StartsWith("ActorSound"))];
                // Moves the nearest frame to the moment of the event, so that the photo shows just
                // that pose. With frames at .2 and .4, an event at .33 turns .4 into .33.
                foreach (ClipEvent mark in marks) times[Nearest(times, mark.Time)] = mark.Time;
                // a sleeper leaves the place where he stood
                float yaw = name.StartsWith("Sleep") ? 0 : .75f;
                Picture[] frames = new Picture[Frames];
                // Photo takes the time as a share of the clip, hence the division.
                Parallel.For(0, Frames, i => frames[i] = FigureArt.Photo(figure, name, times[i] / clip.Length, Wide, High, 44, yaw));
                for (int i = 0; i < Frames; i++) FigureSheets.Draw(page, frames[i], place.Left + i * Wide, place.Top);
                // The label is the second part of the name, so an event shown here needs an
                // underscore in its name.
                foreach (ClipEvent mark in marks)
                    page.Text(mark.Name.Split('_')[1], place.Left + (Nearest(times, mark.Time) + .5f) * Wide, place.Top + 10, 11, 0xB8402F);
            }
        });

    /// <summary>
    /// Of two frames equally near, the earlier one wins. The array must not be empty.
    /// </summary>
    private static int Nearest(float[] times, float time) => Array.IndexOf(times, times.MinBy(one => MathF.Abs(one - time)));
}
