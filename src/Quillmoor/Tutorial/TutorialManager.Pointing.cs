namespace Quillmoor;

// Widgets above the shield, through which a step lets the player act.
public sealed partial class TutorialManager
{
    public static ColliderTransform GetColliderTransform(SceneObject root, bool includeInactive) => throw new NotImplementedException();

    /// <summary>Points at the first active object of this name.</summary>
    /// <param name="callback">Gets whether the press was a long one, and does what the control would have done.</param>
    /// <param name="tween">The control shows that it is pressed.</param>
    public void CreateIndicatorWithClickShield(SceneObject root, string name, Action<bool> callback, bool tween) { }

    public void CreateIndicatorWithClickShield(SceneObject control, Action<bool> callback, bool tween) { }

    public void CreateFirstSkillActivatorWithClickShield(ModuleDungeonHeroSkillButton skillButton, Action callbackAfterSkillActivated) { }
}
