namespace Quillmoor;

/// <summary>The new skill, which rises over the head of an evolved hero and stays there for a moment, while the camera moves away.</summary>
public sealed class EvolutionRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/HeroEvolution/EvolutionRewardIcon";
    private const float StartScale = .5f, Rise = 1.4f, RiseSeconds = .5f, LifeSeconds = 2.2f;
    private const int HaloSize = 220;

    public StandardPassiveSkillIconDefaultHolder Icon;

    private HeroActor? hero;

    /// <summary>Above the head, in the room's own measure: so it stays in that room at any zoom.</summary>
    private float height;

    private static InnEventCameraControl Camera => Game.GlobalObjects.InnEventCameraControl;

    public static void ShowIcon(PassiveSkillSpec skill, int skillLevel, HeroActor hero) => CommonProcedure
        .CreateInstanceUnder<EvolutionRewardIconHandler>(Camera.InnEventControlUI.CameraTargetTexture.Owner, Template)!
        .Init(skill, skillLevel, hero);

    protected override void LateFrame() => Follow();

    private void Init(PassiveSkillSpec skill, int skillLevel, HeroActor body)
    {
        hero = body;
        Icon.Icon.UpdateFrom(skill, skillLevel, setClickHandler: false, enabled: true);
        Owner.LocalScale = new(StartScale);
        Tween.Scale(Owner, Vector3.One, RiseSeconds, Clock.Game);
        Tween.Value(Owner, 0, Rise, RiseSeconds, Clock.Game, risen => height = risen, Ease.Linear);
        Follow();

        // Not a task of its own: the picture that it hangs under may be put away before.
        Game.ActorController.Run(Expire());
    }

    private void Follow()
    {
        if (!hero.Exists()) return;
        Vector3 head = hero.actionControl.boxConnector.IndicatorPos.Position;
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(head + Vector3.UnitY * height, Camera.InnEventCamera);
    }

    private IEnumerator<Wait> Expire()
    {
        yield return Wait.Seconds(LifeSeconds);
        if (this.Exists()) Owner.Destroy();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        EvolutionRewardIconHandler reward = new() { Icon = new() };
        return Kit.Group("New skill", Kit.Picture("Halo", "rays", HaloSize, color: Hue.Butter), reward.Icon.Place("Icon")).With(reward);
    }
}
