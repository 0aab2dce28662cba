/*
 * Shows the button that leads to the world not on screen, and starts the change of world when it
 * is tapped. Init, Travel and the end of the story all finish in ShowWorld, which swaps the
 * buttons and leaves the map itself to WorldMapToggleControl. A tap on the honor button either
 * travels at once or, until the account is marked as having entered, plays the story first.
 */
namespace Quillmoor;

/// <summary>Leads to the other world. The first way into the honor world goes through a story.</summary>
public sealed class UiScenarioWorldMapToggleButton : SceneComponent
{
    public Label ToNormalLabel, ToHonorLabel;
    public SceneObject ToNormalGroup, ToHonorGroup;
    public Sprite HonorLock;
    public UiScenarioWorldMapToggleControl WorldMapToggleControl;

    /// <summary>
    /// Taps are dropped while the pictures still fade, so that a second change can't start in the
    /// middle of the first.
    /// </summary>
    private bool IsClickable => !WorldMapToggleControl.IsAnimationRunning();

    public void Init(bool forHonor)
    {
        ToNormalLabel.Text = ToHonorLabel.Text = ConstString.UI_WorldMapToggleButtonLabel;
        ShowWorld(forHonor, needAnimation: false);
    }

    public void OnClickedToNormalButton()
    {
        if (IsClickable) Travel(toHonor: false);
    }

    public void OnClickedToHonorButton()
    {
        if (!IsClickable || ContentLockProcedure.IsLocked(ContentLockType.HonorScenarioDungeon)) return;
        if (Game.PlayerData.AccountData.IsHonorWorldFirstEntered) Travel(toHonor: true);
        else PlayEnterStory();
    }

    /// <summary>
    /// The flag, the sound and the change of world sit in the callback given to EnterWorldFirst, so
    /// the map stays in the normal world until that is called.
    /// </summary>
    public void OnEnterStoryComplete() => Game.Network.HonorScenarioDungeon.EnterWorldFirst(() =>
    {
        Game.PlayerData.AccountData.SetHonorWorldFirstEntered();
        Game.GlobalEffectSoundManager.PlayWorldChangeSound();
        ShowWorld(isHonor: true, needAnimation: true);
    });

    internal static SceneObject Build(UiScenarioWorldMapToggleControl control)
    {
        UiScenarioWorldMapToggleButton button = control.ToggleButton = new() { WorldMapToggleControl = control };
        return Kit.Group("Toggle",
            MedalButton.Build("To honor", "menu_moon", button.OnClickedToHonorButton, MedalButton.Padlock(out button.HonorLock))
                .Into(out button.ToHonorLabel).Taken(out button.ToHonorGroup),
            MedalButton.Build("To normal", "menu_sun", button.OnClickedToNormalButton).Into(out button.ToNormalLabel)
                .Taken(out button.ToNormalGroup)).With(button);
    }

    private void PlayEnterStory()
    {
        // Needs a spec for this lock type: with none, reading StoryScript throws.
        string story = Game.LockedContentSpecManager.GetSpecByType(ContentLockType.HonorScenarioDungeon)!.StoryScript;
        List<StoryScriptSpec> lines = Game.StoryScriptManager.GetScriptList(story, StoryEntryPoint.Beginning);
        UiWinStoryPlayer.Create(lines, OnEnterStoryComplete, needToTimeStop: false, needToAlphaTransition: true);
    }

    private void Travel(bool toHonor)
    {
        BGMType music = toHonor ? BGMType.ScenarioHonorDungeon : BGMType.ScenarioDungeon;
        Game.SoundControl.bgmManager.PlayBGM(music);
        Game.SoundControl.bgmManager.SetScenarioDungeonBGMType(music);
        Game.GlobalEffectSoundManager.PlayWorldChangeSound();
        ShowWorld(toHonor, needAnimation: true);
    }

    private void ShowWorld(bool isHonor, bool needAnimation)
    {
        ToNormalGroup.Active = isHonor;
        ToHonorGroup.Active = !isHonor;
        WorldMapToggleControl.ToggleTo(isHonor, needAnimation);
    }
}
