namespace Quillmoor;

/// <summary>Who acts in the stories of events. Until the chef has his kitchen, Mother Malt cooks, and takes his part.</summary>
public static class EventQuestCast
{
    private const string Chef = "ChefDumpling", StandIn = "MotherMalt";

    private static bool IsKitchenOpen => GameInstance.Instance.PlayerData.LevelManager.FindLevel(LevelType.Restaurant) is not null;

    /// <param name="name">Of a figure, a portrait or a text with the name.</param>
    public static string Find(string name) => IsKitchenOpen ? name : name.Replace(Chef, StandIn, StringComparison.Ordinal);

    public static StoryScriptSpec Recast(StoryScriptSpec line) => new()
    {
        StageUniqueName = line.StageUniqueName,
        EntryPoint = line.EntryPoint,
        StoryAlign = line.StoryAlign,
        LeftPortraitName = Find(line.LeftPortraitName),
        RightPortraitName = Find(line.RightPortraitName),
        IsSpeakerOnLeftSide = line.IsSpeakerOnLeftSide,
        HeroNameLangId = Find(line.HeroNameLangId),
        ScriptLangId = line.ScriptLangId,
    };
}
