/*
 * Makes 500 random moves on the array-based list and the same ones on .NET's LinkedList, comparing
 * the two after each move. Handles of removed nodes are kept until the end, when the list must
 * refuse them.
 */
using Drossmere.Core.HotUpdate;

namespace Drossmere.Game.Tests.HotUpdate;

public sealed class ArrayBasedLinkedListTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void ItDoesWhatALinkedListDoes(int capacity)
    {
        var (list, model, handles) = (new ArrayBasedLinkedList<int>(capacity), new LinkedList<int>(), new Dictionary<int, ArrayBasedLinkedListNodeHandle>());
        var gone = new List<ArrayBasedLinkedListNodeHandle>();
        // A fixed seed repeats the same moves in each run, so a failure can be reproduced.
        var dice = new Random(3);
        for (var i = 0; i < 500; i++)
        {
            // The index may be one past the last key, which gives 0. Values start at 1, so 0 means
            // that no node was picked, and moves that need one are skipped.
            var known = handles.Keys.ElementAtOrDefault(dice.Next(handles.Count + 1));
            // Up to 20 nodes, 2 rolls in 5 remove; above that 5 in 8 do, which keeps the list
            // short and its places changing hands.
            switch (dice.Next(handles.Count > 20 ? 8 : 5))
            {
                case 0:
                    handles[i + 1] = list.AddFirst(i + 1);
                    model.AddFirst(i + 1);
                    break;
                case 1:
                    handles[i + 1] = list.AddLast(i + 1);
                    model.AddLast(i + 1);
                    break;
                case 2 when known > 0:
                    handles[i + 1] = list.AddAfter(handles[known], i + 1);
                    model.AddAfter(model.Find(known)!, i + 1);
                    break;
                case > 2 when known > 0:
                    Assert.True(list.Remove(handles[known]));
                    handles.Remove(known, out var removed);
                    gone.Add(removed);
                    model.Remove(known);
                    break;
            }

            Assert.Equal(model, Walk(list));
            Assert.Equal((model.Count, model.Count == 0), (list.Count, list.Tail.IsNull()));
        }

        // A stale handle must stay refused whatever was added since. Only GetValue throws; the
        // other calls answer false or a null handle.
        Assert.All(gone, handle =>
        {
            Assert.False(list.Remove(handle) || list.TryGetValue(handle, out _) || !list.GetNext(handle).IsNull());
            Assert.Throws<ArgumentException>(() => list.GetValue(handle));
        });
    }

    private static IEnumerable<int> Walk(ArrayBasedLinkedList<int> list)
    {
        for (var node = list.Head; !node.IsNull(); node = list.GetNext(node))
        {
            yield return list.GetValue(node);
        }
    }
}
