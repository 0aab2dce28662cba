namespace Quillmoor;

/// <summary>Warns before those who fight for the player are sent off for hours.</summary>
public static class AbsenceProcedure
{
    private static readonly TimeSpan Long = TimeSpan.FromHours(1);

    /// <param name="label">A heading above the heroes.</param>
    /// <param name="title">What it says when nobody will be missed.</param>
    public static void Show(Label label, string title, IEnumerable<HeroData> heroes, TimeSpan length)
    {
        FormationDataManager parties = GameInstance.Instance.PlayerData.FormationDataManager;
        Party? lastOne = parties.RecentPartyID == 0 ? null : parties.FindPartyByInstanceID(parties.RecentPartyID);
        string[] missed = length < Long || lastOne is null
            ? []
            : [.. heroes.Where(lastOne.Heroes.ContainsValue).Select(UiWinHeroDetailUpdatorName.NameOf)];
        label.Text = missed.Length == 0 ? title : string.Format(ConstString.UI_CannotFightMeanwhileFormat, string.Join(", ", missed));
        label.Color = missed.Length == 0 ? Hue.Heading : Hue.Loss;
    }
}
