/*
 * Finds the text for the condition under which a machine pays its bonus.
 * RecommendConditionLabelSet goes from the machine's index to the condition index stored in the
 * account, from there to the spec, and through TextOf to a localized string. Each TextOf overload
 * answers null for a value it does not list, and null means that the label is not touched.
 */
namespace Quillmoor;

/// <summary>Says which heroes win more at a machine today.</summary>
public static class GameMachineRecommendConditionLabel
{
    /// <summary>A condition without a text leaves the label as it is.</summary>
    public static void RecommendConditionLabelSet(int gameMachineIndex, Label label)
    {
        // If the list is too short for this machine, the index becomes 0 and is looked up like any
        // other.
        int index = Game.PlayerData.AccountData.GameMachineRecommendConditionIndexList.ElementAtOrDefault(gameMachineIndex);
        if (Game.ArcadeGuestConditionSpec.Find(index) is { } condition && TextOf(condition) is { } text) label.Text = text;
    }

    /// <summary>
    /// The condition type decides which one field of the spec counts, and the type of that field
    /// picks the overload. A Grade condition with Grade3 gives the Grade3 text, whatever class or
    /// gender the spec also carries.
    /// </summary>
    public static string? TextOf(ArcadeGuestConditionSpec condition) => condition.ConditionType switch
    {
        ConditionType.Personality => TextOf(condition.Personality),
        ConditionType.Grade => TextOf(condition.HeroGrade),
        ConditionType.Class => TextOf(condition.ClassType),
        ConditionType.Gender => TextOf(condition.GenderType),
        _ => null,
    };

    /// <summary>
    /// The names must match exactly, including case: "Brave" gives the third text, "brave" and null
    /// give none. A new personality needs a line here, or its condition will not be shown.
    /// </summary>
    private static string? TextOf(string? personality) => personality switch
    {
        "Bourgeoisie" => ConstString.UI_GameRoom_GuestCondition_Personality1,
        "Default" => ConstString.UI_GameRoom_GuestCondition_Personality2,
        "Brave" => ConstString.UI_GameRoom_GuestCondition_Personality3,
        "Naive" => ConstString.UI_GameRoom_GuestCondition_Personality4,
        "Cool" => ConstString.UI_GameRoom_GuestCondition_Personality5,
        "Arrogant" => ConstString.UI_GameRoom_GuestCondition_Personality6,
        "Shy" => ConstString.UI_GameRoom_GuestCondition_Personality7,
        "Quixote" => ConstString.UI_GameRoom_GuestCondition_Personality8,
        "Matchstick" => ConstString.UI_GameRoom_GuestCondition_Personality9,
        _ => null,
    };

    /// <summary>
    /// One text for each of five grades; a grade outside them gives null.
    /// </summary>
    private static string? TextOf(HeroGrade grade) => grade switch
    {
        HeroGrade.Grade1 => ConstString.UI_GameRoom_GuestCondition_Grade1,
        HeroGrade.Grade2 => ConstString.UI_GameRoom_GuestCondition_Grade2,
        HeroGrade.Grade3 => ConstString.UI_GameRoom_GuestCondition_Grade3,
        HeroGrade.Grade4 => ConstString.UI_GameRoom_GuestCondition_Grade4,
        HeroGrade.Grade5 => ConstString.UI_GameRoom_GuestCondition_Grade5,
        _ => null,
    };

    /// <summary>
    /// The text constants bear the same names as the classes, so a new class needs both a constant
    /// and a line here.
    /// </summary>
    private static string? TextOf(ClassType type) => type switch
    {
        ClassType.Tanker => ConstString.UI_GameRoom_GuestCondition_Tanker,
        ClassType.Dealer => ConstString.UI_GameRoom_GuestCondition_Dealer,
        ClassType.Archer => ConstString.UI_GameRoom_GuestCondition_Archer,
        ClassType.Magician => ConstString.UI_GameRoom_GuestCondition_Magician,
        ClassType.Supporter => ConstString.UI_GameRoom_GuestCondition_Supporter,
        _ => null,
    };

    /// <summary>
    /// Any value but these two gives null.
    /// </summary>
    private static string? TextOf(GenderType gender) => gender switch
    {
        GenderType.Male => ConstString.UI_GameRoom_GuestCondition_Male,
        GenderType.Female => ConstString.UI_GameRoom_GuestCondition_Female,
        _ => null,
    };
}
