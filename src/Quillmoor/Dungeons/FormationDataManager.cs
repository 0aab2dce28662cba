namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class FormationDataManager
{
    /// <summary>The hero has a place in a saved party.</summary>
    public static bool IsHeroInParty(HeroData hero) => false;

    public void LoadFromServer(AccountInfo info) { }
}
