using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Drossmere.Core;

/// <summary>
/// Makes and fills objects without writing code for each of their members first. For files that are read once, that code
/// takes longer than it saves.
/// </summary>
internal sealed class PlainMembers : DefaultContractResolver
{
    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);

    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        if (contract.DefaultCreator != null)
        {
            contract.DefaultCreator = () => Activator.CreateInstance(objectType, nonPublic: true)!;
        }

        return contract;
    }
}
