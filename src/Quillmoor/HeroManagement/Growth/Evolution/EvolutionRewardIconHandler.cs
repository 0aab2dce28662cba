namespace Quillmoor;

/// <summary>The new skill, which rises over an evolved hero and stays for a moment.</summary>
public sealed class EvolutionRewardIconHandler : SceneComponent
{
    private const string Template = "UI2/HeroEvolution/EvolutionRewardIcon";
    private const float StartScale = .5f, StartHeight = 260, EndHeight = 420, RiseSeconds = .5f, LifeSeconds = 2.2f;
    private const int HaloSize = 220;

    public StandardPassiveSkillIconDefaultHolder Icon;

    private static InnEventCameraControl Camera => GameInstance.Instance.GlobalObjects.InnEventCameraControl;

    public static void ShowIcon(PassiveSkillSpec skill, int skillLevel, Vector3 worldPos) => CommonProcedure
        .CreateInstanceUnder<EvolutionRewardIconHandler>(Camera.InnEventControlUI.CameraTargetTexture.Owner, Template)!
        .Init(skill, skillLevel, worldPos);

    private void Init(PassiveSkillSpec skill, int skillLevel, Vector3 worldPos)
    {
        Icon.Icon.UpdateFrom(skill, skillLevel, setClickHandler: false, enabled: true);
        Vector3 feet = UiProcedure.WorldToMainRenderTextureRelative(worldPos, Camera.InnEventCamera);
        Owner.LocalScale = new(StartScale);
        Owner.LocalPosition = feet + Vector3.UnitY * StartHeight;
        Tween.Scale(Owner, Vector3.One, RiseSeconds, Clock.Game);
        Tween.Move(Owner, feet + Vector3.UnitY * EndHeight, RiseSeconds, Clock.Game, Ease.Linear);

        // Not a task of its own: the picture that it hangs under may be put away before.
        GameInstance.Instance.ActorController.Run(Expire());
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
