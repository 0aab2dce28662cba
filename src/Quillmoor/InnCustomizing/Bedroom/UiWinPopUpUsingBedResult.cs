namespace Quillmoor;

/// <summary>The hero who has slept well, and what that is worth.</summary>
public sealed class UiWinPopUpUsingBedResult : JobResultPopUp
{
    private const int StageWidth = 380, StageHeight = 400, StageMargin = 12;

    public TextureWidget HeroDetailTexture;
    public Sprite ClassIcon;
    public UIGradeStarDrawer GradeStar;
    public Label EvolutionLevelLabel, BuffEffectDesc, BuffDurationDesc;

    private static MainHeroDetailCameraController Studio => MainUiConnector.Instance.HeroDetailCameraController;

    public static UiWinPopUpUsingBedResult Create(BedroomBuffInfo resultInfo) =>
        Create(Game.PlayerData.HeroManager.FindById(resultInfo.UsingHeroId), Game.BedroomSpecManager.GetSpec(resultInfo.BedLevel));

    protected override void OnClosedEvent()
    {
        if (Studio.WinHeroDetailTexture == HeroDetailTexture) ResolutionSetting.ReleaseHeroDetailCameraTexture();
    }

    private static UiWinPopUpUsingBedResult Create(HeroData hero, BedroomSpec bedroom)
    {
        var window = Push<UiWinPopUpUsingBedResult>(UiWindowStack.WinPrefabPath_PopUpUsingBedResult);
        HeroSpec kind = hero.HeroSpec;
        window.ClassIcon.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(kind);
        window.GradeStar.UpdateFrom((int)kind.Grade + 1, kind);
        window.EvolutionLevelLabel.Text = $"{kind.EvolutionLevel + 1}";
        window.BuffEffectDesc.Text = BedProcedure.GetBuffText(bedroom);
        window.BuffDurationDesc.Text = BedProcedure.GetBuffDurationText(bedroom);
        Studio.Run(window.ShowHero(kind));
        string name = $"Lv.{hero.CurrentLevel} {UiWinHeroDetailUpdatorName.NameOf(hero)}";
        window.Present(ConstString.UI_PopUp_NotificationTitle, name, ConstString.Confirm);
        return window;
    }

    private IEnumerator<Wait> ShowHero(HeroSpec kind)
    {
        Studio.SetWinHeroDetailTexture(HeroDetailTexture);
        ResolutionSetting.CreateHeroDetailCameraTexture();
        Studio.PopActorRequest();
        yield return Wait.For(Studio.PushHeroRequest(kind, Color.Clear, showDecoLight: true));
        if (IsInStack) Studio.GetActorOfTopActorStack()?.ChangeState(HeroActorStateType.BattleCry);
    }

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran(), BedProcedure.GetCurrentSpec());

    [Layout(UiWindowStack.WinPrefabPath_PopUpUsingBedResult)]
    private static SceneObject Layout()
    {
        UiWinPopUpUsingBedResult win = new();
        SceneObject stage = HeroKit.Stage(StageWidth, StageHeight, out win.HeroDetailTexture).With(
            Kit.Picture("Class", "", HeroKit.MarkSize).Into(out win.ClassIcon).Against(Pivot.TopLeft, StageWidth, StageHeight, StageMargin),
            HeroKit.EvolutionMedal(out win.EvolutionLevelLabel).Against(Pivot.TopRight, StageWidth, StageHeight, StageMargin),
            HeroKit.Stars(out win.GradeStar).Against(Pivot.Bottom, StageWidth, StageHeight, StageMargin));
        return win.Form(stage,
        [
            Kit.Picture("Buff", "row-even", Inside, 84).With(Kit.Vertical("Lines", 8,
                Kit.Title("Effect", 27, "", Inside - StageMargin * 2, color: Hue.Gain).Into(out win.BuffEffectDesc),
                Kit.Text("Lasts", 22, "", Inside - StageMargin * 2, color: Hue.Plum).Into(out win.BuffDurationDesc))),
        ]);
    }
}
