import { GraphQLError, type ASTNode, type ASTVisitor, type ValidationContext } from 'graphql';
import type { Plugin } from 'graphql-yoga';

function refuseFragments(context: ValidationContext): ASTVisitor {
  const refuse = (nodes: ASTNode) =>
    context.reportError(new GraphQLError('Fragments are not understood here.', { nodes }));
  return { FragmentDefinition: refuse, InlineFragment: refuse };
}

/** The names of the types are this back end's own: a request that needs one would be understood by no other. */
export const withoutFragments: Plugin = {
  onValidate: ({ addValidationRule }) => addValidationRule(refuseFragments),
};
