namespace Quillmoor;

/// <summary>The mark on the icon of a hero who has slept well.</summary>
[Awaits("Inn management")]
public sealed class HeroStandardIconControlBedroomBuff : SceneComponent
{
    public void Init(HeroData? hero) { }

    public void Clear() { }
}
