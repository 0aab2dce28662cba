/*
 * Gives a level's spec an asset and a sound name that depend on the event, worked out anew at each
 * read.
 */
namespace Quillmoor;

/// <summary>Levels that look and sound different while the summer event runs.</summary>
public static class LevelActorSpecOfEvent
{
    extension(LevelActorSpec spec)
    {
        public string AssetNameOfEvent => InSummer(spec.AssetNameForSummerEvent, spec.AssetName);

        public string SoundMainByEvent => InSummer(spec.SoundMainForSummerEvent, spec.SoundMain);
    }

    internal static bool IsSummer => CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.Summer, TimeManager.Now);

    /// <summary>
    /// Without a summer name the usual one is returned before the event is even checked.
    /// </summary>
    private static string InSummer(string summer, string usual) => !CommonCalculator.IsEmptyOrNoneString(summer) && IsSummer ? summer : usual;
}
