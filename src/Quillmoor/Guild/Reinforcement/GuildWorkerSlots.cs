namespace Quillmoor;

/// <summary>The places for the heroes that one member sends to one floor.</summary>
internal static class GuildWorkerSlots
{
    public static SceneObject Build(float scale, out StandardIconDefaultHolders holders)
    {
        const int size = StandardIconHandler.Size;
        holders = new() { IconType = HandlerType.Hero };
        holders.IconHolders.AddRange(Enumerable.Range(1, SharedConstants.MostGuildWorkers).Select(place => Kit.Box($"Slot {place}", size, size)));
        return Kit.Horizontal("Slots", 10, [.. holders.IconHolders]).Scaled(scale).With(holders);
    }

    /// <param name="tapped">Hears taps and long presses on the heroes.</param>
    public static void Show(this StandardIconDefaultHolders holders, List<HeroData> heroes, Action<HeroData, bool> tapped)
    {
        foreach ((int place, StandardIconHandler icon) in holders.Icons.Index())
        {
            if (place < heroes.Count) icon.UpdateFrom(heroes[place], forDisplay: true);
            else icon.ClearAndShowBaseBackgroundImage();
            icon.SetClickHandler((_, isLongPress) =>
            {
                if (place < heroes.Count) tapped(heroes[place], isLongPress);
            });
        }
    }
}
