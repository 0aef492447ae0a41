using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Drossmere.Core;

/// <summary>Objects as JSON files that people can read.</summary>
public static class FileUtility
{
    /// <summary>Makes the folder in which a file is to lie.</summary>
    public static void PrepareOutputPath(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
        {
            Directory.CreateDirectory(folder);
        }
    }

    public static void SaveToJson(object obj, string path)
    {
        PrepareOutputPath(path);
        File.WriteAllText(path, obj.ToJson(Formatting.Indented, new StringEnumConverter()));
    }

    public static T? LoadFromJson<T>(string path) => JsonExtension.FromJson<T>(File.ReadAllText(path));

    /// <summary>Adds every file of a folder and of those below that the list does not hold yet.</summary>
    public static void GetFileListFromDirectory(string targetDirectory, List<string> fileList) =>
        fileList.AddRange(Directory.GetFiles(targetDirectory, "*", SearchOption.AllDirectories).Except(fileList).ToArray());
}
