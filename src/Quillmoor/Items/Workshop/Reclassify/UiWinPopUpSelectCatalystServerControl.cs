namespace Quillmoor;

public static class UiWinPopUpSelectCatalystServerControl
{
    /// <param name="callback">Gets the item that has taken the place of this one, when the scene is over.</param>
    public static void SendRequest(ItemInstance item, int catalystIndex, Action<ItemInstance> callback) =>
        Game.Network.Item.Reclassify(new() { ItemInstanceID = item.InstanceID, CatalystSpecIndex = catalystIndex }, reply =>
        {
            Game.PlayerData.InventoryData.RemoveMiscItem(catalystIndex, 1);
            ItemInstance result = reply.Unpack(Game.ItemGenSpec);
            SmithyProcedure.Replace(item, result);
            SmithyProcedure.PlayScene(Game.BlacksmithEventControl.Upgrade(item, result, [Game.ItemGenSpec.CreateMiscItem(catalystIndex, 1)], () =>
            {
                WinItemReclassifyResultPopup.Create(result);
                callback(result);
            }));
        });
}
