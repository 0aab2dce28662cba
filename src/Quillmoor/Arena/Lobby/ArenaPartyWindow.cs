namespace Quillmoor;

/// <summary>The party and the help item for a fight in either arena.</summary>
public abstract class ArenaPartyWindow : UIWinPopUpDungeonPartySelection
{
    protected ArenaStatusInfo info = null!;

    protected sealed override long RecentPartyID => SavedParties.Any(party => party.InstanceID == LastPartyID) ? LastPartyID : 0;

    /// <summary>With which the player has last fought here. It may be gone.</summary>
    protected abstract long LastPartyID { get; }

    public sealed override void ConditionCheckSuccessHandler() => OnClickedEnterButton();

    public abstract void OnClickedEnterButton();

    /// <summary>The player with the shown party.</summary>
    protected ArenaPlayerInfo OwnSide()
    {
        PartyInfo party = new(form!.SpecID, form.HeroInstanceIDs) { InstanceID = form.InstanceID };
        return ArenaPlayerInfoExtension.OwnSide(enteredPartyList, party, info.Rank, info.Score);
    }
}
