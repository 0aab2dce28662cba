namespace Orvane.Base.Common.Rules;

/// <summary>What can be found on the floors of the inn.</summary>
public static class InnFindRules
{
    /// <summary>The prop that guests drop during a collecting event; null while a visitor is there who brings none.</summary>
    public static string? EventPropName(EventInfo? eventInfo, UTCDateTime now) => CommonCalculator.GetCollaborationStatus(eventInfo, now) switch
    {
        CollaborationType.None => "Rollpaper_01",
        CollaborationType.Gorvath => "Card_01",
        _ => null,
    };
}
