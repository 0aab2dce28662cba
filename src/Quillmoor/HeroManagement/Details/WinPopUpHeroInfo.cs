/*
 * Shows a hero's model through a camera texture, framed by stars, class mark and evolution medal,
 * with the skills below. Build makes the parts, Init fetches the shared camera controller and
 * empties the view, and SetHero or SetBackgroundHeroImage fills it. The hero in targetHero is what
 * the helper methods read, so it has to be set before they run. Clear withdraws the request for
 * the model as well as hiding the parts.
 */
namespace Quillmoor;

/// <summary>A hero's model with stars, class, evolution and skills, for other windows to embed. They call <see cref="Clear"/> on closing.</summary>
public sealed class WinPopUpHeroInfo : SceneComponent
{
    public UIGradeStarDrawer GradeStar;
    public Sprite ClassSprite;
    public TextureWidget HeroDetailCameraTexture;
    public UiWinHeroDetailUpdatorSkills SkillInfoUpdator;
    public TouchBox HeroControlCollider;
    public Label EvolutionLabel;

    /// <summary>
    /// Null between Clear and the next hero. The public Init methods for camera, class and skills
    /// dereference it without a check.
    /// </summary>
    private HeroData? targetHero;
    private MainHeroDetailCameraController detailCameraController = null!;

    public static SceneObject Build(string name, int width, int stageHeight)
    {
        const int margin = HeroKit.StageMargin;
        WinPopUpHeroInfo view = new();
        SceneObject stage = HeroKit.Stage(width, stageHeight, out view.HeroDetailCameraTexture).Into(out view.HeroControlCollider).With(
            Kit.Picture("Class", width: HeroKit.MarkSize).Against(Pivot.TopLeft, width, stageHeight, margin).Into(out view.ClassSprite),
            HeroKit.EvolutionMedal(out view.EvolutionLabel).Against(Pivot.TopRight, width, stageHeight, margin),
            HeroKit.Stars(out view.GradeStar).Against(Pivot.Bottom, width, stageHeight, margin));
        return Kit.Vertical(name, HeroKit.Gap, stage, UiWinHeroDetailUpdatorSkills.Build("Skills").Into(out view.SkillInfoUpdator)).With(view);
    }

    /// <summary>
    /// The camera controller has to be fetched first, because Clear already calls it.
    /// </summary>
    public void Init()
    {
        InitDetailCamera();
        Clear();
    }

    public void InitDetailCamera() => detailCameraController = MainUiConnector.Instance.HeroDetailCameraController;

    public void Clear()
    {
        // Forgets the hero, so the helpers that read targetHero must not be called until another
        // one is set.
        targetHero = null;
        detailCameraController.PopActorRequest();
        GradeStar.Clear();
        ClassSprite.Owner.Active = false;
        SkillInfoUpdator.Owner.Active = false;
        EvolutionLabel.Text = "";
        HeroDetailCameraTexture.Owner.Active = false;
        DisableHeroDetailTouchControl();
    }

    public void SetHero(HeroData hero)
    {
        // Withdraws the former model request before a new one is pushed. It also sets targetHero
        // to null, which is why the assignment follows it.
        Clear();
        targetHero = hero;
        ShowStars();
        InitClassSprite();
        InitHeroDetailCamera();
        InitSkills();
        // Levels count from zero, so a hero at level 0 shows 1 on the medal.
        EvolutionLabel.Text = (hero.HeroSpec.EvolutionLevel + 1).ToString(CultureInfo.InvariantCulture);
        HeroDetailCameraTexture.Owner.Active = true;
        EnableHeroDetailTouchControl();
    }

    /// <summary>Shows the hero as a dark silhouette, over the one that was shown before.</summary>
    public void SetBackgroundHeroImage(HeroData hero, bool withGrade)
    {
        // There is no Clear here, so class mark, skills, medal text and touch control stay as they
        // were. Without withGrade the stars do too.
        targetHero = hero;
        if (withGrade) ShowStars();
        InitHeroDetailCamera();
        HeroDetailCameraTexture.Owner.Active = true;
        Run(HeroActorBackgroundImage.SetHeroActorAsBackgroundImgage(detailCameraController));
    }

    public void InitHeroDetailCamera()
    {
        // The widget gets the camera's target before the controller is told of the widget and the
        // hero's model is requested. The request runs on the game's actor controller, not on this
        // component.
        HeroDetailCameraTexture.Texture = detailCameraController.HeroDetailCamera.Target;
        detailCameraController.SetWinHeroDetailTexture(HeroDetailCameraTexture);
        Game.ActorController.Run(detailCameraController.PushHeroRequest(targetHero!.HeroSpec, Color.Clear, showDecoLight: false));
    }

    public void InitClassSprite()
    {
        ClassSprite.Owner.Active = true;
        ClassSprite.SpriteName = HeroClassIconImageNameProcedure.GetClassSpriteName(targetHero!.HeroSpec);
    }

    public void InitSkills()
    {
        SkillInfoUpdator.Owner.Active = true;
        SkillInfoUpdator.UpdateFrom(targetHero!);
    }

    public void EnableHeroDetailTouchControl() => HeroControlCollider.Enabled = true;

    public void DisableHeroDetailTouchControl() => HeroControlCollider.Enabled = false;

    /// <summary>
    /// Grades count from zero as well: a grade of value 2 gives 3 stars.
    /// </summary>
    private void ShowStars() => GradeStar.UpdateFrom((int)targetHero!.HeroSpec.Grade + 1, targetHero.HeroSpec);
}
