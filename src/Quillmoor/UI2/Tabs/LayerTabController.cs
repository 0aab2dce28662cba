namespace Quillmoor;

/// <summary>A bar of tabs: shows the page of the chosen one, and tells its window when the player chooses.</summary>
public sealed class LayerTabController : SceneComponent
{
    /// <summary>In the order of their indexes.</summary>
    public List<LayerTab> TabList = [];

    /// <summary>For bars with two sets of tabs, of which one is shown.</summary>
    public SceneObject? TabGroup1, TabGroup2;
    public LayerTabType TabType;
    public bool IgnoreClickedSelectedTabButton = true;

    public int SelectedTabIndex { get; private set; } = -1;

    public Action<LayerTab>? OnTabButtonClicked { get; private set; }

    public Action? OnCloseButtonClicked { get; private set; }

    /// <summary>The first tabs are in use; the others go away together with their pages.</summary>
    public void Initialize(int tabCount, int selectedIndex)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(tabCount, TabList.Count);
        for (int i = 0; i < TabList.Count; i++) TabList[i].SetEnabled(i < tabCount);
        SetSelected(selectedIndex);
    }

    /// <summary>A tab for each caption.</summary>
    public void Initialize(ReadOnlySpan<string> captions, int selectedIndex)
    {
        Initialize(captions.Length, selectedIndex);
        for (int i = 0; i < captions.Length; i++) SetTabNameLabel(i, captions[i]);
    }

    public void SetSelected(int tabIndex)
    {
        SelectedTabIndex = tabIndex;
        foreach (LayerTab tab in TabList) tab.SetSelected(tabIndex, LayerTabConfigPreset.Preset[TabType]);
    }

    public void SetTabButtonClickHandler(Action<LayerTab>? handler) => OnTabButtonClicked = handler;

    public void SetCloseButtonClickHandler(Action? handler) => OnCloseButtonClicked = handler;

    /// <summary>Only for a tab that is in use.</summary>
    public void SetTabNameLabel(int tabIndex, string caption)
    {
        if (TabList[tabIndex].IsEnabled) TabList[tabIndex].SetTabNameLabel(caption);
    }

    public void ShowGroup1() => ShowGroup(isFirst: true);

    public void ShowGroup2() => ShowGroup(isFirst: false);

    public void OnButtonClicked_Tab(SceneObject pressed)
    {
        if (pressed.Get<LayerTab>() is not { IsEnabled: true } tab || (tab.IsSelected && IgnoreClickedSelectedTabButton)) return;
        SetSelected(tab.TabIndex);
        tab.Contents.FindAll<AdvenceListContent>().ForEach(list => list.GoToStart());
        OnTabButtonClicked?.Invoke(tab);
    }

    public void OnButtonClicked_Close() => OnCloseButtonClicked?.Invoke();

    private void ShowGroup(bool isFirst)
    {
        TabGroup1?.Active = isFirst;
        TabGroup2?.Active = !isFirst;
    }
}
