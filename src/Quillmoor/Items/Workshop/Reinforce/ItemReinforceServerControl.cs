/*
 * Sends a reinforcement to the server and applies the answer to the player's data. Nothing changes
 * locally before the reply: then the item is raised or replaced, materials and gold are taken, and
 * the scene starts, with the result popup and the quest count waiting for its end. The caller's
 * callback runs after the data is up to date but without waiting for the scene.
 */
namespace Quillmoor;

public static class ItemReinforceServerControl
{
    /// <param name="onServerResponseReached">Called when the answer has been applied, while the scene begins.</param>
    public static void SendReinforceRequest(ItemInstance item, int newLevel, Dictionary<int, int> materials, Action onServerResponseReached) =>
        Game.Network.Item.Reinforce(item.InstanceID, newLevel, materials, reply =>
        {
            OnRequestPermitted(item, reply, materials);
            onServerResponseReached();
        });

    private static void OnRequestPermitted(ItemInstance item, ReinforceEquipmentPermitInfo info, Dictionary<int, int> materials)
    {
        // Read before anything is applied, because ResetReinforceLevel changes this same object.
        // From level 3 to 5 the mission count grows by 2, the levels gained, not by one per
        // request.
        int oldLevel = item.ReinforceLevel;
        float oldValue = item.MainValue;
        ItemInstance result = item;
        // With an unchanged base index the object stays and takes the new level, so references to
        // it remain good. Otherwise another object takes its place in the bag or on the hero.
        if (info.ReulstItem.BaseItemIndex == item.BaseItemIndex)
        {
            item.ResetReinforceLevel(info.ReulstItem.ReinforceLevel);
            SmithyProcedure.RefreshWearer(item);
        }
        else
        {
            result = info.ReulstItem.Unpack(Game.ItemGenSpec);
            SmithyProcedure.Replace(item, result);
        }

        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.EquipmentReinforcingPlayCount, result.ReinforceLevel - oldLevel);
        foreach ((int material, int count) in materials) Game.PlayerData.InventoryData.RemoveMiscItem(material, count);
        AccountProcedure.Pay(CostType.Gold, info.UseGold);
        SmithyProcedure.PlayScene(Game.BlacksmithEventControl.Upgrade(item, result, SmithyProcedure.Stacks(materials), () =>
        {
            WinItemReinforceResultPopup.Create(result, oldLevel, oldValue);
            SmithyProcedure.CountForQuests(WorkNames.Reinforce);
        }));
    }
}
