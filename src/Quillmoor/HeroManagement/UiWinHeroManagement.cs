namespace Quillmoor;

[Awaits("Heroes")]
public sealed class UiWinHeroManagement : UiWindow
{
    public static void Create() => Create(null);

    /// <summary>Opens on that hero.</summary>
    public static void Create(HeroData? hero) => NotYet.Say();
}
