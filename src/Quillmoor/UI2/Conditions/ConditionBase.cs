namespace Quillmoor;

/// <summary>Something that must hold before a button acts. It stands on or below the object of a <see cref="ConditionChecker"/>.</summary>
public abstract class ConditionBase : SceneComponent, IOwnedThingsView
{
    public abstract bool CanPass();

    /// <summary>Tells the player why not.</summary>
    public abstract void AfterFailure();

    /// <summary>Brings the condition's own label up to date.</summary>
    public virtual void Refresh() { }

    public virtual void ReadAgain() => Refresh();
}
