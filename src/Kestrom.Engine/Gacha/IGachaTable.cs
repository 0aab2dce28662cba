namespace Kestrom.Engine.Gacha;

/// <summary>Draws items by chance, each as often as its frequency says.</summary>
public interface IGachaTable<T>
{
    void AddItem(T item, int frequency);
    void AddSameFrequencyItemList(IEnumerable<T> items, int frequency);
    int FindIndexOfProb(int val, int start, int last);
    List<T> GetItemList();
    bool IsEmpty { get; }
    void RemoveItem(T item);
    T SelectRandomItem();
}
