/*
 * Lays out a result pop-up around a hero and has a shared camera studio draw that hero.
 * FormWithHero comes first, as it creates the widgets that Present then fills. Present also starts
 * ShowHero on the studio, and closing gives the camera texture back.
 */
namespace Quillmoor;

/// <summary>A hero who cheers, over what it has gained.</summary>
public abstract class HeroResultPopUp : JobResultPopUp
{
    private const int StageWidth = 380, StageHeight = 400, StageMargin = HeroKit.StageMargin;

    public TextureWidget HeroDetailTexture;
    public Sprite ClassIcon;
    public UIGradeStarDrawer GradeStar;
    public Label EvolutionLevelLabel;

    private static MainHeroDetailCameraController Studio => MainUiConnector.Instance.HeroDetailCameraController;

    protected SceneObject FormWithHero(params ReadOnlySpan<SceneObject> details) => Form(
        HeroKit.Stage(StageWidth, StageHeight, out HeroDetailTexture).With(
            Kit.Picture("Class", width: HeroKit.MarkSize).Into(out ClassIcon).Against(Pivot.TopLeft, StageWidth, StageHeight, StageMargin),
            HeroKit.EvolutionMedal(out EvolutionLevelLabel).Against(Pivot.TopRight, StageWidth, StageHeight, StageMargin),
            HeroKit.Stars(out GradeStar).Against(Pivot.Bottom, StageWidth, StageHeight, StageMargin)),
        details);

    protected void Present(HeroData hero)
    {
        HeroSpec kind = hero.HeroSpec;
        ClassIcon.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(kind);
        // Grade and evolution level are shown one higher than stored, so 0 reads as 1.
        GradeStar.UpdateFrom((int)kind.Grade + 1, kind);
        EvolutionLevelLabel.Text = $"{kind.EvolutionLevel + 1}";
        Studio.Run(ShowHero(kind));
        string name = $"{ShortLevel.Of(hero.CurrentLevel)} {UiWinHeroDetailUpdatorName.NameOf(hero)}";
        Present(ConstString.UI_PopUp_NotificationTitle, name, ConstString.Confirm);
    }

    protected override void OnClosedEvent()
    {
        // Another view may have given the studio its own texture meanwhile; releasing then would
        // take the picture from that view.
        if (Studio.WinHeroDetailTexture == HeroDetailTexture) ResolutionSetting.ReleaseHeroDetailCameraTexture();
    }

    private IEnumerator<Wait> ShowHero(HeroSpec kind)
    {
        Studio.SetWinHeroDetailTexture(HeroDetailTexture);
        ResolutionSetting.CreateHeroDetailCameraTexture();
        Studio.PopActorRequest();
        yield return Wait.For(Studio.PushHeroRequest(kind, Color.Clear, showDecoLight: true));
        // The pop-up may have been closed during the wait, and then the hero does not cheer.
        if (IsInStack) Studio.GetActorOfTopActorStack()?.ChangeState(HeroActorStateType.BattleCry);
    }
}
