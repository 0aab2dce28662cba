namespace Orvane.Base.Common.Spec;

/// <summary>A thing that stands, lies or is carried about.</summary>
public sealed class PropActorSpec
{
    public string UniqueName;
    public float ModelScale;
    public string SoundInit;
    public string EffectMain;
    public bool IsTrash;
    public float TrashHeight;
    public float TrashDropRangeRadius;
    public float TrashRotationX;
    public float TrashRotationY;
    public float TrashRotationZ;

    // Not columns: filled once the table has been read.
    public string[] SoundNames = [];
    public int SoundCount;
}
