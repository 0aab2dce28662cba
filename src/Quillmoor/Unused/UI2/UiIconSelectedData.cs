namespace Quillmoor;

/// <summary>The heroes or items that the player has chosen, in that order.</summary>
public sealed class UiIconSelectedData : SceneComponent
{
    public HandlerType IconType;

    public List<HeroData?> SelectedHeroList { get; set; } = [];

    public List<ItemInstance?> SelectedItemList { get; set; } = [];

    /// <summary>The lists were filled from icons or from a controller.</summary>
    public Action? SetDataCallback { get; set; }

    private bool HoldsItems => IconType is HandlerType.Equipment or HandlerType.Consumable;

    /// <summary>The first one on or below an object; it gets one if there is none.</summary>
    public static UiIconSelectedData Of(SceneObject owner) => owner.Find<UiIconSelectedData>(inactive: true) ?? owner.Add<UiIconSelectedData>();

    /// <summary>Empty entries don't count.</summary>
    public int GetSelectedIconCount() =>
        IconType == HandlerType.Hero ? SelectedHeroList.Count(hero => hero is not null)
        : HoldsItems ? SelectedItemList.Count(item => item is not null)
        : 0;

    /// <summary>Copies the list of the other's kind, but not the kind.</summary>
    public void SetDataFromSelectedData(UiIconSelectedData selectedData)
    {
        if (selectedData.IconType == HandlerType.Hero) SelectedHeroList = [.. selectedData.SelectedHeroList];
        else if (selectedData.HoldsItems) SelectedItemList = [.. selectedData.SelectedItemList];
        else throw new NotImplementedException();
    }

    public void SetDataFromIcons(List<StandardIconHandler> selectedIcons)
    {
        if (IconType == HandlerType.Hero) SelectedHeroList = selectedIcons.ConvertAll(icon => icon.HeroIconControl.TargetHeroData);
        else if (HoldsItems) SelectedItemList = selectedIcons.ConvertAll(icon => icon.TargetItemData);
        else throw new NotImplementedException();
        SetDataCallback?.Invoke();
    }

    public void Clear()
    {
        if (IconType == HandlerType.Hero) SelectedHeroList.Clear();
        else if (HoldsItems) SelectedItemList.Clear();
    }

    public void ClearAll()
    {
        SelectedHeroList.Clear();
        SelectedItemList.Clear();
    }
}
