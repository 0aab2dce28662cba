namespace Quillmoor;

/// <summary>The guerrilla clears that are left today. They come back at every midnight of the server, as the next event may begin at any.</summary>
public sealed class GuerrillaDungeonClearCountControl
{
    public GuerrillaDungeonClearCountControl(AccountInfo info)
    {
        ClearCount = info.GuerrillaDungeonClearLimitCount;
        LastResetTime = info.LastGuerrillaClearLimitCountResetTime;
        Game.RealTimeEventManager.FollowCalendar(_ => TimeManager.GetMidnightOfToday(), TimeManager.Now, Refill);

        // The record may be of yesterday, when midnight has passed behind the loading screen.
        if (!TimeManager.IsTheSameDate(LastResetTime, TimeManager.Now)) Refill();
        DebugPellix.Log("Register Guerrilla Clear Count Reset Time : " + TimeManager.GetMidnightOfToday());
    }

    private event Action? OnResetTimeCallback;

    public int ClearCount { get; private set; }

    public UTCDateTime LastResetTime { get; private set; }

    public void ResetCountFromServer(int count) => ClearCount = count;

    public void AddResetTimeCallback(Action action) => OnResetTimeCallback += action;

    public void RemoveResetTimeCallback(Action action) => OnResetTimeCallback -= action;

    private void Refill()
    {
        LastResetTime = TimeManager.Now;
        ClearCount = Game.QuillmoorConstantSpecManager.Constants.MaxGuerrillaDungeonClearCount;
        OnResetTimeCallback?.Invoke();
    }
}
