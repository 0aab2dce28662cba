namespace Quillmoor;

/// <summary>What a quest asks for or pays: up to five icons, side by side around the middle of their row.</summary>
public static class QuestIconRow
{
    public const int Places = RequestRules.IconPlaces, Width = Places * Pitch;

    private const int Pitch = 114;

    public static SceneObject Build(string name, out StandardIconDefaultHolders row)
    {
        row = new() { IconHolders = [.. Enumerable.Range(1, Places).Select(place => new SceneObject($"Place {place}"))] };
        return Kit.Box(name, Width, StandardIconHandler.Size, [.. row.IconHolders]).With(row);
    }

    /// <summary>Shows the first five. Without any the row is hidden.</summary>
    public static void Fill<T>(StandardIconDefaultHolders row, List<T> things, Action<StandardIconHandler, T> show)
    {
        int count = Math.Min(things.Count, Places);
        row.Owner.Active = count > 0;
        row.Clear();
        foreach ((int place, SceneObject holder) in row.IconHolders.Index())
        {
            holder.At((place - (count - 1) / 2f) * Pitch, 0).Active = place < count;
            if (place < count) show(row.Icons[place], things[place]);
        }
    }

    /// <summary>The hero whom a quest will give, or the items that it will pay; how many of each is a surprise.</summary>
    public static void FillWithPrizes(StandardIconDefaultHolders row, PubRequestSpec? quest)
    {
        if (quest is MainQuestSpec { DropSetType: MainQuestDropsetType.Hero } giving)
        {
            Fill(row, [Game.HeroSpec.FindByName(giving.DropHero)], (icon, hero) => icon.UpdateFrom(hero, forDisplay: true));
            return;
        }

        List<(int Item, int Count)> prizes = quest is null ? [] : [.. RequestRules.ItemsPaid(quest)];
        Fill(row, prizes, (icon, slot) => icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(slot.Item), setAsReward: true));
    }
}
