namespace Quillmoor;

/// <summary>The places for the heroes that one member sends to one floor.</summary>
internal static class GuildWorkerSlots
{
    public static SceneObject Build(float scale, out StandardIconDefaultHolders holders) =>
        HeroPicker.BuildPlaces(SharedConstants.MostGuildWorkers, out holders).Scaled(scale);

    /// <param name="tapped">Hears taps and long presses on the heroes.</param>
    public static void Show(this StandardIconDefaultHolders holders, List<HeroData> heroes, Action<HeroData, bool> tapped)
    {
        holders.ShowHeroes(heroes);
        foreach ((int place, StandardIconHandler icon) in holders.Icons.Index())
        {
            icon.SetClickHandler((_, isLongPress) =>
            {
                if (place < heroes.Count) tapped(heroes[place], isLongPress);
            });
        }
    }
}
