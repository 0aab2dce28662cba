namespace Hearth;

/// <summary>The ear. There is one; the last that woke up hears.</summary>
public sealed class SoundListener : SceneComponent
{
    public static SoundListener? Current { get; private set; }

    protected internal override void Activated() => Current = this;

    protected internal override void Deactivated()
    {
        if (Current == this) Current = null;
    }
}
