/*
 * Two developer labels poll the game state each frame and rewrite their text only when it differs
 * from what they last showed. The last shown state sits in a private field of each component. The
 * switch for hero names is static, so one setting serves every counter.
 */
namespace Quillmoor;

/// <summary>Shows developers who is signed in.</summary>
public sealed class CitizenCounter : SceneComponent
{
    public Label HeroCountLabel;
    /// <summary>
    /// Null until the first frame, so even an id of 0 differs and gets written.
    /// </summary>
    private long? shown;

    protected override void EachFrame()
    {
        long id = Game.PlayerData.AccountData.UserID;
        if (id != shown) HeroCountLabel.Text = $"ID : {shown = id}";
    }
}

/// <summary>Shows developers how many heroes wander through the inn, and on request who they are.</summary>
public sealed class HiredHeroCounter : SceneComponent
{
    public Label HeroCountLabel;
    /// <summary>
    /// A queue's count can't be -1, so the first frame writes the label.
    /// </summary>
    private (int MaxInInn, int Wandering, bool Flag) lastKnown = (-1, -1, false);

    /// <summary>The developer panel's switch.</summary>
    public static bool ShowsHeroNames { get; set; }

    protected override void EachFrame()
    {
        Queue<HeroData> heroes = Game.InnHeroCountManager.InnWanderingHeroes;
        (int MaxInInn, int Wandering, bool Flag) now = (Game.InnHeroCountManager.MaxInnHeroesCount, heroes.Count, ShowsHeroNames);
        if (now == lastKnown) return;
        lastKnown = now;
        HeroCountLabel.Text = $"Hired:{now.Wandering}/{now.MaxInInn}" + (now.Flag ? "\n\n" + Names(heroes) : "");
    }

    private static string Names(IEnumerable<HeroData> heroes) =>
        string.Join('\n', heroes.Select(hero => $"{hero.InstanceID}:{Game.HeroNameLangSpec.FindByName(hero.HeroSpec.UiNameId)}"));
}
