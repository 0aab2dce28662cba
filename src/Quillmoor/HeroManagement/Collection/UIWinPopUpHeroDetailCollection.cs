/*
 * Previews a hero under freely chosen growth and writes each choice into the hero object it was
 * given. The four dial handlers change TargetHeroData and then call RefreshPreview, which fills
 * the sheet again and sets the dials from the hero, so the hero is the one place where the choices
 * are kept. A new evolution swaps the hero's spec, which can bring another highest level and
 * another body. ShowModel compares the studio with the hero and loads a model only where they
 * differ. Create has to set the hero before it calls Init, which reads it.
 */
namespace Quillmoor;

/// <summary>A kind of hero to try out: evolution, level, skill level and reinforcement can be dialled freely.</summary>
public sealed class UIWinPopUpHeroDetailCollection : HeroSheetWindow
{
    /// <summary>
    /// Counted from 1, as on the dial, whereas EvolutionLevel counts from 0: an EvolutionLevel of 0
    /// shows as 1, and one of 4 as 5.
    /// </summary>
    private const int MaxEvolution = 5;

    public ValueSelector EvolutionControl, HeroLevelControl, SkillLevelControl, ReinforceControl;
    public Label PreviewLabel, EvolutionLevelLabel, HeroLevelLabel, SkillLevelLabel, ReinforceLevelLabel;

    /// <param name="hero">One that is only shown: the dials change it.</param>
    public static UIWinPopUpHeroDetailCollection Create(HeroData hero)
    {
        var window = Push<UIWinPopUpHeroDetailCollection>();
        window.TargetHeroData = hero;
        window.Init();
        window.Show();
        return window;
    }

    public override void Init()
    {
        // Init runs again when the window is back on top. The dialled values survive that, because
        // they are in the hero and not in the controls.
        InitTabs();
        ShowModel();
        PreviewLabel.Text = ConstString.UI_HeroDetailCollection_Preview;
        RefreshPreview();
    }

    public void OnEvolutionChanged(int evolution)
    {
        HeroData hero = TargetHeroData;
        // Without a spec for the chosen evolution the hero stays as it is, and RefreshPreview sets
        // the dial back to the evolution the hero really has.
        if (Game.HeroSpec.FindEvolution(hero.HeroSpec, evolution) is { } kind)
        {
            hero.ChangeHeroSpec(kind);
            // Skills are set up from a spec, so the new one has to be applied to them too, at the
            // skill level chosen before.
            hero.HeroSkill.InitFromSpec(kind, hero.HeroSkill.SkillLevel);
            // The level must stay within the dial's range of 1 to MaxLevel. Level 60 falls to 40
            // if the new kind ends at 40; a level of 30 stays.
            hero.CurrentLevel = Math.Min(hero.CurrentLevel, kind.MaxLevel);
            ShowModel();
        }

        RefreshPreview();
    }

    public void OnHeroLevelChanged(int level)
    {
        TargetHeroData.CurrentLevel = level;
        RefreshPreview();
    }

    public void OnSkillLevelChanged(int level)
    {
        TargetHeroData.HeroSkill.InitFromSpec(TargetHeroData.HeroSpec, level);
        RefreshPreview();
    }

    public void OnReinforceLevelChanged(int level)
    {
        TargetHeroData.ReinforceLevel.SetReinforceLevel(level);
        RefreshPreview();
    }

    public void OnClickHeroStoryButton()
    {
        // Ignored while the studio is still pushing a character. When the popup closes, ShowModel
        // checks whether the stand still has this hero and loads it again if not.
        if (!Studio.IsPushingCharacter()) UIWinHeroStoryPopup.Create(TargetHeroData).Closed += ShowModel;
    }

    protected override void OnClosedEvent()
    {
        // The counterpart of LoadModel: gives up the camera texture and takes the hero off the
        // stand.
        ResolutionSetting.ReleaseHeroDetailCameraTexture();
        Studio.PopActorRequest();
    }

    /// <summary>Several evolutions share a body, which then stays. One that another window has left behind has no picture any more.</summary>
    private void ShowModel()
    {
        // Three things must hold to keep the model: the studio draws into this window's widget, no
        // push is under way, and the top actor is the body that the current spec names.
        bool isShown = Studio.WinHeroDetailTexture == HeroDetailTexture && !Studio.IsPushingCharacter()
            && Studio.GetActorOfTopActorStack()?.HeroActorSpec.ActorUniqueName == TargetHeroData.HeroSpec.ActorName;
        if (!isShown) LoadModel();
    }

    private void RefreshPreview()
    {
        HeroData hero = TargetHeroData;
        HeroSpec kind = hero.HeroSpec;
        // The hero has its own copies of these points, so they are taken from the spec again
        // before ShowHero reads the hero.
        hero.ExplorationPoint = kind.ExplorationPoint;
        hero.BlacksmithPoint = kind.BlacksmithPoint;
        hero.CookPoint = kind.CookPoint;
        hero.AlchemyPoint = kind.AlchemyPoint;
        hero.BuildPoint = kind.BuildPoint;
        ShowHero();
        // Ranges are set anew after each change, because MaxLevel depends on the spec.
        // Reinforcement starts at 0, the others at 1.
        EvolutionControl.Init(1, MaxEvolution, kind.EvolutionLevel + 1, OnEvolutionChanged);
        HeroLevelControl.Init(1, kind.MaxLevel, hero.CurrentLevel, OnHeroLevelChanged);
        SkillLevelControl.Init(1, HeroSkill.MaxLevel, hero.HeroSkill.SkillLevel, OnSkillLevelChanged);
        ReinforceControl.Init(0, SharedConstants.MaxHeroReinforceLevel, hero.ReinforceLevel.Level, OnReinforceLevelChanged);
        EvolutionLevelLabel.Text = string.Format(ConstString.UI_HeroDetailCollection_Evolution, kind.EvolutionLevel + 1);
        HeroLevelLabel.Text = string.Format(ConstString.UI_HeroDetailCollection_HeroLevel, hero.CurrentLevel);
        SkillLevelLabel.Text = string.Format(ConstString.UI_HeroDetailCollection_SkillLevel, hero.HeroSkill.SkillLevel);
        ReinforceLevelLabel.Text = string.Format(ConstString.UI_HeroDetailCollection_ReinforceLevel, hero.ReinforceLevel.Level);
    }

    [Layout("UI2/Window/HeroManagement/WinPopUpHeroDetailCollection")]
    private static SceneObject Layout()
    {
        const int column = HeroKit.Column, dialGap = 20, roomAbove = 20;
        UIWinPopUpHeroDetailCollection win = new();
        return win.BuildSheet(
            Kit.RoundButton("Read", Tone.Sky, "book", win.OnClickHeroStoryButton, size: 54)
                .Against(Pivot.BottomRight, column, StageHeight, StageMargin),
            Kit.Box("Room", column, roomAbove),
            HeroKit.Titled("Preview", out win.PreviewLabel, Kit.Vertical("Dials", dialGap,
                Dial("Evolution dial", out win.EvolutionControl, out win.EvolutionLevelLabel),
                Dial("Level dial", out win.HeroLevelControl, out win.HeroLevelLabel),
                Dial("Skill dial", out win.SkillLevelControl, out win.SkillLevelLabel),
                Dial("Reinforcement dial", out win.ReinforceControl, out win.ReinforceLevelLabel))));

        static SceneObject Dial(string name, out ValueSelector selector, out Label label)
        {
            SceneObject made = Kit.Stepper(name, column).Into(out selector).Into(out label);
            label.FontSize = 23;
            return made;
        }
    }

    [Sample]
    private static void Sample() => Create(HeroDataManager.CreateDummyHeroData(Game.HeroSpec.CollectableHeroSpecs[0], 1));
}
