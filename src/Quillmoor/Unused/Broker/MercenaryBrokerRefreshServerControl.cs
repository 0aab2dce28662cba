namespace Quillmoor;

/// <summary>Applies a new offer of the broker. The protocol has no way yet to ask for one: offers change when the player signs in.</summary>
public sealed class MercenaryBrokerRefreshServerControl
{
    public Action? OnUpdateDone { get; set; }

    public void OnServerRespond(MercenaryBrokerUpdatePermitInfo response)
    {
        if (response.UsedGem > 0) Game.PlayerData.AccountData.UseGem(response.UsedGem);
        Game.MercenaryBrokerManager.SetCurrentBrokerInfo(response.Info, enterBroker: false);
        OnUpdateDone?.Invoke();
    }
}
