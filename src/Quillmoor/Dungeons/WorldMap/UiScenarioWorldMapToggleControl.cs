/*
 * Keeps which world the map shows, and brings the map, its flags and its pictures into line with
 * it. Init chooses the first world and goes through ToggleButton.Init, which calls back into
 * ToggleTo without animation; later taps come the same way, with animation.
 */
namespace Quillmoor;

/// <summary>Which of the two worlds the map shows, and the way from one to the other.</summary>
public sealed class UiScenarioWorldMapToggleControl : SceneComponent
{
    /// <summary>
    /// Half of the pictures' one second: the old flags fade out in the first .5, the new ones fade
    /// in during the second.
    /// </summary>
    private const float FlagFadeSeconds = UiScenarioWorldMapColorTweener.TweenDuration / 2;

    public UiScenarioWorldMap WorldMap;
    public UiScenarioWorldMapToggleButton ToggleButton;
    public UiScenarioWorldMapColorTweener ColorTweener;

    /// <summary>Each carries the alpha of a world's flags, which take no taps at 0.</summary>
    public Sprite NormalFlags, HonorFlags;

    public bool HonorWorld { get; private set; }

    public void Init()
    {
        bool isHonor = ClientConstants.IsRelicEnabled && Game.PlayerData.RecentlyEnteredDungeonDataManager.HasPlayedHonorWorld();
        ColorTweener.LoadPictures();
        ToggleButton.Owner.Active = ClientConstants.IsRelicEnabled;
        Game.SoundControl.bgmManager.InitScenarioDungeonBGMType(isHonor);
        ToggleButton.Init(isHonor);
    }

    public void ToggleTo(bool isHonor, bool needAnimation)
    {
        // Set ahead of Refresh, so that whatever reads HonorWorld during it gets the new world.
        HonorWorld = isHonor;
        WorldMap.Refresh();
        (Sprite coming, Sprite going) = isHonor ? (HonorFlags, NormalFlags) : (NormalFlags, HonorFlags);
        coming.Owner.Active = true;
        coming.Alpha = needAnimation ? 0 : 1;
        if (needAnimation)
        {
            ColorTweener.TweenTo(isHonor);
            Tween.Fade(going, 0, FlagFadeSeconds, Clock.Real).Then(() => going.Owner.Active = false);
            Tween.Fade(coming, 1, FlagFadeSeconds, Clock.Real).After(FlagFadeSeconds);
        }
        else
        {
            ColorTweener.JumpTo(isHonor);
            going.Owner.Active = false;
        }
    }

    public bool IsAnimationRunning() => !ColorTweener.IsColorTweenerFinished;
}
