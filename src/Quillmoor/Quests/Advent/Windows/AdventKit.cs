namespace Quillmoor;

/// <summary>Parts that the advent's windows share.</summary>
public static class AdventKit
{
    public const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    public const string PointIcon = "dragon_red";

    /// <summary>Of a line on a banner's caption.</summary>
    public const int CaptionY = -6;

    private const int BannerHeight = 190, CaptionHeight = 62, Rim = 4, ClockInset = 104, ClockDrop = 34;

    /// <summary>A framed picture with the countdown in its upper right corner.</summary>
    public static SceneObject Framed(string name, int height, out UITexture picture, out AdventRemainTimeControl clock,
        params ReadOnlySpan<SceneObject> over) =>
        Kit.Box(name, Inside + Rim * 2, height + Rim * 2, new SceneObject("Picture") { (picture = new() { Width = Inside, Height = height }) })
            .With(over)
            .With(Kit.Picture("Frame", "stage-frame", Inside + Rim * 2, height + Rim * 2),
                AdventRemainTimeControl.Build(out clock).At(Inside / 2 - ClockInset, height / 2 - ClockDrop));

    /// <summary>The picture at the head of a window, with a line over its foot.</summary>
    public static SceneObject Banner(out UITexture picture, out AdventRemainTimeControl clock, params ReadOnlySpan<SceneObject> caption) =>
        Framed("Banner", BannerHeight, out picture, out clock,
            Kit.Picture("Caption", "stage-caption", Inside, CaptionHeight).With(caption).Against(Pivot.Bottom, Inside, BannerHeight));

    public static string BannerOf(int dungeonIndex) => $"dungeon_advent_{dungeonIndex}";

    /// <summary>For samples: turns the clock on to the phase that a window needs.</summary>
    internal static void Visit(AdventStatus phase, Action open)
    {
        AdventTimeSpec run = Game.AdventSpecManager.NextRun(TimeManager.Now)!;
        UTCDateTime opening = phase == AdventStatus.Prepare ? run.AdventPrepareOpenTime : run.AdventDungeonOpenTime;
        TimeSpan ahead = opening - TimeManager.Now;
        Tell(opening);
        try { open(); }
        finally { Tell(TimeManager.Now - ahead); }

        static void Tell(UTCDateTime time) => TimeManager.SetServerTimeDifference(time.ToUniversalTime().ToString("O", CultureInfo.InvariantCulture));
    }
}
