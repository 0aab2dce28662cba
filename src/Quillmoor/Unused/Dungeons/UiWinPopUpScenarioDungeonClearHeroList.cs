/*
 * Lays out a fixed row of hero places and runs the experience gauge of each. Build makes the
 * places and fills the lists of holders, covers and gauges in step. Add then collects heroes in
 * order, and UpdateHeroIcons joins hero, icon, cover and gauge by their common index, starting one
 * Fill for each hero that has bars to show.
 */
namespace Quillmoor;

/// <summary>A row of heroes whose gauges show experience that they have been given already.</summary>
public sealed class UiWinPopUpScenarioDungeonClearHeroList : SceneComponent
{
    public const int IconCountInRow = PartyRules.Size;

    private const float FullBarSeconds = .5f;
    private const int Gap = 10, GaugeHeight = 12;

    private readonly List<HeroData> heroDataList = [];

    public StandardIconDefaultHolders IconHolders;

    /// <summary>Cover the places without a hero.</summary>
    public List<Sprite> BlockedHeroIcons = [];
    public List<Sprite> EXPGauge = [];

    public static SceneObject Build(string name, out UiWinPopUpScenarioDungeonClearHeroList list)
    {
        // The local variable is needed because a local function cannot capture an out parameter.
        UiWinPopUpScenarioDungeonClearHeroList made = list = new() { IconHolders = new() { IconType = HandlerType.Hero } };
        return Kit.Horizontal(name, Gap, [.. Enumerable.Range(0, IconCountInRow).Select(_ => Place())]).With(made.IconHolders).With(made);

        SceneObject Place()
        {
            const int size = StandardIconHandler.Size;
            SceneObject place = Kit.Vertical("Hero", Gap,
                Kit.Box("Place", size, size,
                    Kit.Group("Icon").Taken(out SceneObject holder),
                    Kit.Picture("Cover", ClientConstants.UnavailableFormationBackgroundSpriteName, size).Into(out Sprite cover)),
                Kit.Picture("Gauge", "gauge-trough", size, GaugeHeight)
                    .With(Kit.Picture("Fill", "gauge-fill", size, GaugeHeight, Hue.Leaf).Into(out Sprite fill)));
            made.IconHolders.IconHolders.Add(holder);
            made.BlockedHeroIcons.Add(cover);
            made.EXPGauge.Add(fill);
            return place;
        }
    }

    public void Add(HeroData heroData) => heroDataList.Add(heroData);

    /// <param name="maxExpsForLevelUp">For each hero, what each level on the way has asked for.</param>
    public void UpdateHeroIcons(int gainedExp, List<long> oldExps, List<List<long>> maxExpsForLevelUp)
    {
        // Places past the last hero get null and are covered. Both lists of experience need an
        // entry at the index of each hero, but none for empty places.
        foreach ((int i, StandardIconHandler icon) in IconHolders.Icons.Index())
        {
            HeroData? hero = heroDataList.ElementAtOrDefault(i);
            icon.UpdateFrom(hero, forDisplay: false);
            BlockedHeroIcons[i].Owner.Active = hero is null;
            EXPGauge[i].FillAmount = 0;
            if (hero is not null && maxExpsForLevelUp[i].Count > 0)
                RunPausing(Fill(icon.HeroIconControl, EXPGauge[i], oldExps[i], gainedExp, maxExpsForLevelUp[i]));
        }
    }

    private IEnumerator<Wait> Fill(HeroStandardIconControl icon, Sprite gauge, long oldExp, int gainedExp, List<long> needs)
    {
        long shown = oldExp, total = oldExp + gainedExp;
        // Stopping at the first need that is not above zero also keeps the divisions below from
        // dividing by zero. Each bar after the first counts as a level-up, so the list should hold
        // only levels that are reached.
        foreach ((int bar, long need) in needs.TakeWhile(need => need > 0).Index())
        {
            icon.SetLevelUpMarker(isLevelUp: bar > 0);
            if (bar > 0) UiSoundManager.Instance?.PlayHeroLevelUp();
            // With 50 old, 200 gained and needs of 100 and 200, the first bar runs from .5 to 1;
            // 150 remain, so the second runs from 0 to .75 in .375 seconds.
            float from = gauge.FillAmount = (float)shown / need, to = MathF.Min(1, (float)total / need);
            Tween filling = Tween.Value(Owner, from, to, to * FullBarSeconds, Clock.Game, value => gauge.FillAmount = value);
            yield return Wait.Until(() => filling.IsDone);
            shown = 0;
            total = Math.Max(0, total - need);
        }

        icon.AddExp(gainedExp);
        if (icon.TargetHeroData is { } hero && hero.CurrentLevel >= hero.HeroSpec.MaxLevel) UiHeroExpResult.AnnounceMaxLevel(hero);
    }
}
