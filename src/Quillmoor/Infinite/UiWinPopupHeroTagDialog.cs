namespace Quillmoor;

[Awaits("Infinite dungeon")]
public sealed class UiWinPopupHeroTagDialog : UiWindow
{
    /// <param name="replaceHero">Gets who leaves and who comes, or nobody.</param>
    public static void Create(StageData stage, Action<HeroData?, HeroData?> replaceHero) => replaceHero(null, null);
}
