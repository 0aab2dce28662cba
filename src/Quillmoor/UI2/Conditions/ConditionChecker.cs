namespace Quillmoor;

/// <summary>Asks the active conditions from its object down, in their order. The first that fails explains itself and ends it.</summary>
public sealed class ConditionChecker : SceneComponent
{
    public void CheckConditions(SceneObject target)
    {
        if (Owner.FindAll<ConditionBase>().Find(condition => !condition.CanPass()) is { } unmet) unmet.AfterFailure();
        else foreach (IConditionCheckTarget part in target.Components.OfType<IConditionCheckTarget>().ToArray()) part.ConditionCheckSuccessHandler();
    }

    /// <summary>For a button: the target is the nearest one above it.</summary>
    public void OnClicked() => CheckConditions((Owner.FindAbove<IConditionCheckTarget>() as SceneComponent)?.Owner
        ?? throw new InvalidOperationException($"Nothing above '{Owner.Path}' waits for its conditions."));
}
