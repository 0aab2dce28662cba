namespace Quillmoor;

/// <summary>All open windows, the newest on top, and the one indicator that stands for any number of requests.</summary>
public sealed class UiWindowStack : SceneComponent
{
    private const int PanelDepthIncrement = 100, PanelZIncrement = -100;
    private readonly List<UiWindow> windows = [];
    private UiWindow? uncovered;

    public SceneObject UiRoot;

    /// <summary>Windows and the loading indicator are made below it.</summary>
    public SceneObject WindowBaseObject;

    public int MinPanelDepth = 1000;
    public int AboveEverythingPanelDepth = 100000;
    public int MinPanelZ = 7000;
    public int LoadingIndicatorPanelDepth = 200000;

    public int LastInsertedPanelDepth { get; private set; }

    public int LoadingIndicatorRequested { get; private set; }

    public UiWindowLoadingIndicator? LoadingIndicatorWindow { get; private set; }

    public int Count => windows.Count;

    public bool IsPresenting => windows.Exists(window => window.IsPresenting);

    public bool IsLeftToPlayer => windows.Exists(window => window.IsLeftToPlayer);

    protected override void Created() => LastInsertedPanelDepth = MinPanelDepth;

    /// <summary>Not before the frame is over: of several windows that are closed together, only the one that stays has to read anything.</summary>
    protected override void LateFrame()
    {
        UiWindow? window = uncovered;
        uncovered = null;
        if (window is not null && window == Peek()) ReadAgain(window);
    }

    /// <summary>Makes the window of a template, still closed, on top of the others.</summary>
    /// <param name="hideBackWindow">Fades out the window below.</param>
    /// <param name="hideMe">This window fades out when another one comes on top.</param>
    /// <param name="blur">Blurs the main view behind it.</param>
    public UiWindow PushWindow(string windowPrefabPath, bool hideBackWindow = true, bool hideMe = true, bool blur = true)
    {
        UiWindow window = CommonProcedure.CreateInstanceUnder<UiWindow>(WindowBaseObject, windowPrefabPath)
            ?? throw new InvalidOperationException($"There is no window '{windowPrefabPath}'.");
        Touch.LetGo();
        window.WindowStack = this;
        if (!hideMe) window.BlockHideWhenWindowStacked();
        window.Owner.LocalScale = Vector3.One;
        window.WindowDepth = LastInsertedPanelDepth += PanelDepthIncrement;
        window.Owner.LocalPosition = new(0, 0, MinPanelZ + PanelZIncrement * windows.Count);
        if (hideBackWindow) Peek()?.HideTemporarilyByNewWinddowStacked();
        windows.Add(window);
        if (blur) MainViewTargetGroupController.Instance?.GetCurrnetView()?.TurnOffAndBlur();
        return window;
    }

    /// <summary>Makes the window of a template and gives it as its own class.</summary>
    public T PushWindow<T>(string windowPrefabPath, bool hideBackWindow = true, bool hideMe = true, bool blur = true) where T : UiWindow =>
        (T)PushWindow(windowPrefabPath, hideBackWindow, hideMe, blur);

    public UiWindow PutTopWindowAboveEverything(string windowPrefabPath)
    {
        UiWindow window = PushWindow(windowPrefabPath);
        window.WindowDepth = LastInsertedPanelDepth = AboveEverythingPanelDepth;
        return window;
    }

    /// <summary>Even over the loading indicator: an answer may never come.</summary>
    public void PutAboveEverything(UiWindow topWindow) =>
        topWindow.WindowDepth = LastInsertedPanelDepth = LoadingIndicatorPanelDepth + PanelDepthIncrement;

    public void CloseTopWindow()
    {
        if (Peek() is not { MustBeAnswered: false } top) return;
        top.Hide();
        if (Count == 0) ExternalInputController.Instance?.ResetEscapeKeyEvent();
    }

    /// <summary>Stops at an open one that refuses to close.</summary>
    public void CloseAllWindowStack()
    {
        while (Peek() is { MustBeAnswered: false } top)
        {
            top.CloseAtOnce();
            if (Peek() == top) return;
        }
    }

    /// <summary>For what happens behind the windows: whoever writes, or looks at what a draw has brought, comes to it afterwards.</summary>
    public void CloseUnlessLeftToPlayer()
    {
        if (!IsLeftToPlayer) CloseAllWindowStack();
    }

    /// <summary>Removes a window together with all above it.</summary>
    public void RemoveWindowFromStack(UiWindow? window)
    {
        if (IsInStack(window)) Remove([.. Above(window!), window!]);
    }

    /// <summary>Removes a window and leaves those above it.</summary>
    public void RemoveWindowOnlyFromStack(UiWindow? window)
    {
        if (IsInStack(window)) Remove([window!]);
    }

    public void RemoveUpperWindowsFromStack(UiWindow? window)
    {
        if (IsInStack(window) && Peek() != window) Remove(Above(window!));
    }

    public void RefreshTop()
    {
        if (Peek() is not { } top)
        {
            LastInsertedPanelDepth = MinPanelDepth;
            MainViewTargetGroupController.Instance?.GetCurrnetView()?.TurnOnAndDisableBlur();
            return;
        }

        uncovered = top;
        LastInsertedPanelDepth = top.WindowDepth;

        // It may close itself or open another now, so nothing is noted of it afterwards.
        top.ShowAgainWhenItBecomesTopWindow();
        top.Refresh();
    }

    public bool Contains(UiWindow window) => windows.Contains(window);

    public UiWindow? Peek() => Count == 0 ? null : windows[^1];

    public UiWindow? Pop()
    {
        UiWindow? top = Peek();
        if (top is not null) windows.RemoveAt(Count - 1);
        return top;
    }

    public T? FindWindow<T>(Predicate<T>? condition = null) where T : UiWindow =>
        windows.FindLast(window => window is T one && condition?.Invoke(one) != false) as T;

    public void PushLoadingIndicator()
    {
        if (LoadingIndicatorRequested++ > 0) return;
        LoadingIndicatorWindow = CommonProcedure.CreateInstanceUnder<UiWindowLoadingIndicator>(
            WindowBaseObject, AtlasLoader.IsUiReady ? UiWindowLoadingIndicator.Template : UiWindowLoadingIndicator.TitleTemplate);
        if (LoadingIndicatorWindow is { } indicator) indicator.Panel.Depth = LoadingIndicatorPanelDepth;
    }

    public void PopLoadingIndicator()
    {
        if (LoadingIndicatorRequested < 1)
        {
            DebugPellix.LogWarning("Not-Paired LoadingIndicator Pop");
            return;
        }

        if (--LoadingIndicatorRequested > 0) return;
        LoadingIndicatorWindow?.Owner.Destroy();
        LoadingIndicatorWindow = null;
    }

    /// <summary>As the window's own wish: whoever closed a notice of a refusal would be told of the next one, again and again.</summary>
    private static void ReadAgain(UiWindow window) => Game.NetworkEnvironment.RawClient.RequestHelper.Ask(
        RequestOrigin.Window, () => window.Owner.FindAll<IOwnedThingsView>().ForEach(part => part.ReadAgain()));

    /// <summary>From the top, without those that stay.</summary>
    private List<UiWindow> Above(UiWindow window) =>
        [.. windows.Skip(windows.IndexOf(window) + 1).Where(upper => !upper.MustBeAnswered).Reverse()];

    /// <summary>What they do at their end may open others, so it waits until all of them are gone.</summary>
    private void Remove(List<UiWindow> leaving)
    {
        leaving.ForEach(window => window.BeginToLeave());
        foreach (UiWindow window in leaving)
        {
            windows.Remove(window);
            DestroyWindow(window);
        }

        RefreshTop();
        leaving.ForEach(window => window.HaveLeft());
    }

    private bool IsInStack(UiWindow? window)
    {
        if (window is null) return false;
        if (Count == 0) DebugPellix.LogError("[DoWindowClosing] No Windows in stack");
        else if (windows.Contains(window)) return true;
        else
        {
            DebugPellix.LogError("[DoWindowClosing] Tries to close non-existent window");
            DestroyWindow(window);
        }

        return false;
    }

    private void DestroyWindow(UiWindow window)
    {
        window.Owner.SetParent(null, Keep.Local);
        window.Owner.Destroy();
        if (Count == 0) Game.TextureResourceCacheRemoveReservationPool.ReleaseAll();
    }
}
