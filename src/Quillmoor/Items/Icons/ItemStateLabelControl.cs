/*
 * Runs two strips over an item's icon, one for a state such as being modified and one for the hero
 * who wears it. Turning one strip on turns the other off. The text of StateLabel doubles as a
 * record of the state: it outlives TurnOffStateGroup, and only ClearStateLabel empties it.
 * UpdateEquipmentStatusType picks the strip's state from the item and can also dim or light the
 * icon.
 */
namespace Quillmoor;

/// <summary>The strip over an item's icon: what keeps the item busy, or who wears it.</summary>
public sealed class ItemStateLabelControl : SceneComponent
{
    public SceneObject StateGroup;
    public Label StateLabel;
    public SceneObject EquipStateGroup;
    public Label EquipStateLabel;
    public UITexture EquipOwnerIcon;
    public StandardIconHandler BaseIcon;

    /// <summary>The strip owns the icon's colour.</summary>
    public bool HasAbnormalState { get; set; }

    /// <summary>
    /// Made on first use, because EquipOwnerIcon is not assigned yet while the component is being
    /// constructed.
    /// </summary>
    private StandardIconFaceIconTextureControl OwnerIconControl => field ??= new(EquipOwnerIcon);

    public void SetQuestItemState() => SetState(ConstString.UI_QuestItemState);

    public void SetInProgressState() => SetWorkState(ConstString.UI_InProgress);

    /// <summary>What was made waits to be collected.</summary>
    public void SetDoneState() => SetWorkState(ConstString.Complete);

    /// <param name="room">Its level is too low.</param>
    public void SetRequiredLevelState(string room, int level) =>
        SetState(string.Format(CultureInfo.InvariantCulture, ConstString.UI_RequiredLevel, room, level), Band.Locked);

    /// <summary>
    /// Empties the text as well as hiding the strip, since leftover text would count as a state
    /// when the icon is lit. The wearer's strip is left alone.
    /// </summary>
    public void ClearStateLabel()
    {
        TurnOffStateGroup();
        StateLabel.Text = "";
        HasAbnormalState = false;
    }

    public void SetEquippedState(long heroID)
    {
        // Comes before SetOwnerIcon, which turns the strip off again when the hero isn't found;
        // the other way round, the strip would stay on without an owner.
        TurnOnEquipStateGroup();
        EquipStateLabel.Text = ConstString.UI_Equipped;
        SetOwnerIcon(heroID);
    }

    public void SetOwnerIcon(long heroID)
    {
        if (Game.PlayerData.HeroManager.TryFindById(heroID) is { } hero) OwnerIconControl.Set(hero.HeroSpec.FaceIconName);
        else TurnOffEquipStateGroup();
    }

    /// <param name="isUpdatingBlindByEquipmentState">Also dims or lights the icon.</param>
    public void UpdateEquipmentStatusType(ItemInstance? item, bool isUpdatingBlindByEquipmentState, bool activeColorState)
    {
        // Both are false for a null item.
        bool isQuest = item is { IsQuestItem: true }, isWorn = item is { IsWorn: true };
        // Modification wins over quest, so a quest item being modified shows the former. A worn
        // item that is neither, or a null item, matches no branch and keeps the strip it had.
        if (item is { IsModifying: true })
        {
            SetState(ConstString.ItemModifying);
            HasAbnormalState = true;
        }
        else if (isQuest)
        {
            SetQuestItemState();
        }
        else if (item is not null && !isWorn)
        {
            ClearStateLabel();
        }

        if (!isUpdatingBlindByEquipmentState) return;
        // The icon is lit if the caller asks for it and the item is worn, a quest item or without
        // state text. An unworn item being modified has text, so it is dimmed even when
        // activeColorState is true.
        if (activeColorState && (isWorn || isQuest || StateLabel.Text.Length == 0)) BaseIcon.SetbuttonColorActiveInForce();
        else BaseIcon.SetButtonColorUnactiveInForce();
    }

    public void TurnOnStateGroup()
    {
        StateGroup.Active = true;
        EquipStateGroup.Active = false;
    }

    /// <summary>
    /// Keeps the text, so that the strip can be turned on again as it was.
    /// </summary>
    public void TurnOffStateGroup() => StateGroup.Active = false;

    public void TurnOnEquipStateGroup()
    {
        TurnOffStateGroup();
        EquipStateGroup.Active = true;
    }

    public void TurnOffEquipStateGroup() => EquipStateGroup.Active = false;

    /// <summary>
    /// Marks the state as abnormal, which lasts until ClearStateLabel.
    /// </summary>
    private void SetWorkState(string text)
    {
        SetState(text);
        HasAbnormalState = true;
    }

    private void SetState(string text, Band band = Band.InUse)
    {
        TurnOnStateGroup();
        band.Show(StateGroup, StateLabel, text);
        // The strip is sized by the lines in the text: one line break gives 2.
        StandardIconHandler.FitStrip(StateGroup, lines: text.Split('\n').Length);
    }
}
