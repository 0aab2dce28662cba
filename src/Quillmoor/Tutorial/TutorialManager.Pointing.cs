namespace Quillmoor;

// Widgets above the shield, through which a step lets the player act.
public sealed partial class TutorialManager
{
    private const float SecondsToFindControl = 3;

    /// <summary>Measures the first thing below it that takes touches.</summary>
    public static ColliderTransform GetColliderTransform(SceneObject root, bool includeInactive)
    {
        SceneComponent collider = root.FindAll<SceneComponent>(includeInactive).Find(part => part is TouchBox or Collider)
            ?? throw new InvalidOperationException("No collider in the object");
        (Vector3 center, Vector3 size) = collider switch
        {
            TouchBox { Area: var area } => (new Vector3(area.X, area.Y, 0), new Vector3(area.Width, area.Height, 0)),
            BoxCollider box => (box.Center, box.Size),
            CapsuleCollider rod => (rod.Center, new Vector3(rod.Radius * 2, rod.Height, 0)),
            _ => throw new NotSupportedException("Not supported collider type"),
        };
        return new() { Center = center, Size = size, ColliderObject = collider.Owner };
    }

    /// <summary>Points at the first active object of this name, as soon as there is one.</summary>
    /// <param name="callback">Gets whether the press was a long one, and does what the control would have done.</param>
    /// <param name="tween">The control shows that it is pressed.</param>
    public void CreateIndicatorWithClickShield(SceneObject root, string name, Action<bool> callback, bool tween) =>
        Run(PointAt(root, name, callback, tween));

    public void CreateIndicatorWithClickShield(SceneObject control, Action<bool> callback, bool tween) =>
        ClickIndicatorOnUI.Init(control, GetColliderTransform(control, includeInactive: false), callback, tween);

    public void CreateFirstSkillActivatorWithClickShield(ModuleDungeonHeroSkillButton skillButton, Action callbackAfterSkillActivated)
    {
        HeroSkillActivator.Owner.Active = true;
        HeroSkillActivator.ShowSkillActivator(skillButton, callbackAfterSkillActivated);
    }

    private IEnumerator<Wait> PointAt(SceneObject root, string name, Action<bool> callback, bool tween)
    {
        TutorialData? run = currentTutorial;
        double latest = GameTime.RealNow + SecondsToFindControl;
        while (run == currentTutorial)
        {
            if (root.Exists() && root.FindObject(name, inactive: false) is { } control)
            {
                CreateIndicatorWithClickShield(control, callback, tween);
                yield break;
            }

            if (!root.Exists() || GameTime.RealNow > latest) GiveUp($"There is no '{name}' to point at.");
            else yield return Wait.Frame;
        }
    }
}
