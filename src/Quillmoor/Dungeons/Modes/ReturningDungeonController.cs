namespace Quillmoor;

/// <summary>A mode that reports a clear and a retreat by one request, whose reply to a clear is kept for the result window.</summary>
public abstract class ReturningDungeonController<TPermit>(PartyType partyType) : BattleDungeonController where TPermit : class
{
    private PartyData? Party => Game.PlayerData.PartyManager.FindPartyData(partyType);

    protected TPermit? ClearInfo { get; private set; }

    protected UTCDateTime ClearedAt { get; private set; }

    public void SetClearInfo(TPermit permit)
    {
        ClearInfo = permit;
        ClearedAt = Game.NetworkEnvironment.DoneAt;
    }

    /// <summary>The window gives experience, and the player may have let the victory stand over midnight.</summary>
    public override void OpenRewardPopUp() => Game.NetworkEnvironment.At(ClearedAt, CreateResultWindow);

    /// <summary>The server takes a return with somebody alive for a clear, and may have missed a death.</summary>
    public override void SendReturnToInnInfo()
    {
        if (Party is { HasGivenUp: false } party)
        {
            party.HasGivenUp = true;
            DungeonHeroDeathAllInfo defeat = new() { PartyID = party.InstanceID, PartyType = partyType };
            Game.Network.DungeonHeroDeath.AllHeroDeath(defeat, Leave, Game.NetworkEnvironment.FailOverInsistingThen(LeaveWithoutResult));
        }
        else
        {
            Leave();
        }
    }

    protected override void SendClearedInfo() => Return(permit =>
    {
        // The player has given up at the last moment, and the server has heard of that first.
        if (stage is not null) OnClearPermitted(permit);
    });

    protected virtual void OnClearPermitted(TPermit permit)
    {
        PlayingUI.ShowVictoryUI();
        SetClearInfo(permit);
        ApplyClearResult(permit);
        Game.PlayerData.MailBox.UpdateNow();
    }

    protected abstract void CreateResultWindow();

    protected abstract void SendReturn(long partyId, List<long> members, CallbackDelegate<TPermit> replied, FailoverDelegate refused);

    /// <summary>All but experience, which the result window adds as it shows it.</summary>
    protected abstract void ApplyClearResult(TPermit permit);

    private void Leave() => Return(_ => LeaveStage());

    private void Return(CallbackDelegate<TPermit> replied)
    {
        if (Party is { } party)
            SendReturn(party.InstanceID, [.. party.HeroInstanceIdList], replied, Game.NetworkEnvironment.FailOverInsistingThen(LeaveWithoutResult));
    }

    private void LeaveWithoutResult()
    {
        LeaveStage();
        DungeonRecoverControl.Remove(ConstString.UI_BattleResultLost);
    }
}
