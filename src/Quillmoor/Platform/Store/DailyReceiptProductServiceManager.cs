namespace Quillmoor;

/// <summary>The products that bring gems every day. It asks for each day's as it begins, and forgets a product at its end.</summary>
public sealed class DailyReceiptProductServiceManager
{
    private readonly Dictionary<int, DailyReceiptProductServiceInfo> services = [];

    public DailyReceiptProductServiceManager(AccountInfo info)
    {
        foreach (DailyReceiptProductServiceInfo service in (info.DailyReceiptProductServices ?? []).Values) RegisterNewService(service);
    }

    public DailyReceiptProductServiceInfo? FindServiceInfo(int productIndex) => services.GetValueOrDefault(productIndex);

    /// <summary>It replaces an older record of its product, whose timer then does nothing.</summary>
    public void RegisterNewService(DailyReceiptProductServiceInfo service)
    {
        int index = service.ProductIndex;
        bool isOver = service.ServiceEndTime <= service.NextReceiveTime;
        services[index] = service;
        Game.RealTimeEventManager.RegisterInstantEvent(isOver ? service.ServiceEndTime : service.NextReceiveTime, () =>
        {
            if (FindServiceInfo(index) != service) return;
            if (isOver) RemoveService(index);
            else RequestTakeService(index);
        });
    }

    public void RemoveService(int productIndex) => services.Remove(productIndex);

    /// <summary>The gems come by mail.</summary>
    public void RequestTakeService(int productIndex) => Game.Network.Account.TakeDailyReceiptProduct(productIndex, service =>
    {
        RegisterNewService(service);
        Game.PlayerData.MailBox.UpdateNow();
    }, Game.NetworkEnvironment.FailOverThenRepeat(() => RequestTakeService(productIndex)));
}
