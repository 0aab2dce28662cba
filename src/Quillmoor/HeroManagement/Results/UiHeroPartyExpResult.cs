/*
 * Lays out one experience panel per hero in a row and plays their gains side by side. Build makes
 * the holders, Init fills them from the left, and GainedExp starts the animations and ends when
 * the last one has finished. Init has to run before GainedExp, which works on the panels that it
 * made.
 */
namespace Quillmoor;

/// <summary>The experience of a party's heroes in a result window.</summary>
public sealed class UiHeroPartyExpResult : SceneComponent
{
    private const int Pitch = StandardIconHandler.Size + 12;

    private readonly List<UiHeroExpResult> heroExpResults = [];

    public List<SceneObject> HeroExpResultHolders = [];

    public static SceneObject Build(string name, out UiHeroPartyExpResult panel)
    {
        panel = new() { HeroExpResultHolders = [.. Enumerable.Range(0, PartyRules.Size).Select(_ => new SceneObject("Hero"))] };
        return Kit.Box(name, Pitch * PartyRules.Size, UiHeroExpResult.Height, [.. panel.HeroExpResultHolders]).With(panel);
    }

    /// <summary>Shows the heroes who are in a dungeon, whatever the ids say.</summary>
    public void Init(List<long> heroIdList) =>
        Init(Game.PlayerData.HeroManager.AllHiredHeroes.FindAll(hero => hero.ActionType.HasActionType(HeroActionType.Dungeon)));

    public void Init(List<HeroData> heroList)
    {
        // Checked before the old panels are destroyed, so a list that is too long leaves the
        // window as it was.
        if (heroList.Count > HeroExpResultHolders.Count) throw new InvalidOperationException("too many heroes in party.");
        foreach (UiHeroExpResult old in heroExpResults) old.Owner.DestroyNow();
        heroExpResults.Clear();
        foreach ((int index, HeroData hero) in heroList.Index())
        {
            // Centres the row for any number of heroes: two stand at -0.5 and 0.5 times Pitch,
            // three at -1, 0 and 1.
            SceneObject holder = HeroExpResultHolders[index].At((index - (heroList.Count - 1) / 2f) * Pitch, 0);
            heroExpResults.Add(UiHeroExpResult.CreateIconObjectUnder(holder));
            heroExpResults[index].Init(hero);
        }
    }

    /// <summary>Every hero gets the experience with the first step.</summary>
    public IEnumerator<Wait> GainedExp(int gainedExp)
    {
        foreach (UiHeroExpResult hero in heroExpResults) RunPausing(hero.GainExp(gainedExp));
        // With no heroes this is true at once, so the wait ends straight away.
        yield return Wait.Until(() => heroExpResults.TrueForAll(hero => hero.AllExpGained));
    }
}
